import type { Range } from './ageRange';

export const THUMB_SIZE = 24;

/** One of a slider's ends. */
export type End = keyof Range;

export function getThumbLeft(value: number, { min, max }: Range, trackWidth: number): number {
  'worklet';
  return ((value - min) / (max - min)) * Math.max(trackWidth - THUMB_SIZE, 0);
}

/** The range after one end has gone to `value`, or as near as the other end and the scale let it. */
export function moveEnd(range: Range, scale: Range, end: End, value: number): Range {
  'worklet';
  const whole = Math.round(value);
  return end === 'min'
    ? { ...range, min: Math.min(Math.max(whole, scale.min), range.max - 1) }
    : { ...range, max: Math.max(Math.min(whole, scale.max), range.min + 1) };
}

/** The range after a tap, which moves the nearer end. `x` counts from the slider's left edge. */
export function moveByTap(range: Range, scale: Range, x: number, length: number): Range {
  'worklet';
  const ratio = Math.min(Math.max((x - THUMB_SIZE / 2) / length, 0), 1);
  const value = Math.round(scale.min + ratio * (scale.max - scale.min));
  const isNearMin = Math.abs(value - range.min) <= Math.abs(value - range.max);
  return moveEnd(range, scale, isNearMin ? 'min' : 'max', value);
}

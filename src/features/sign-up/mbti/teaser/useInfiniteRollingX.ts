import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

type Rolling = { startValue: number; endValue: number; durationMs: number };

const move = (endValue: number, duration: number, onEnd?: (isDone?: boolean) => void) => {
  'worklet';
  return withTiming(endValue, { duration, easing: Easing.linear }, onEnd);
};

const roll = (shift: SharedValue<number>, { startValue, endValue, durationMs }: Rolling) => {
  'worklet';
  shift.set(startValue);
  shift.set(withRepeat(move(endValue, durationMs), -1));
};

/** What is left of a round from here, so that the speed stays the same. */
export const getRemainingMs = (shift: number, { startValue, endValue, durationMs }: Rolling) =>
  (Math.abs(endValue - shift) / Math.abs(endValue - startValue)) * durationMs;

/** Moves a strip sideways round after round. Whoever repeats its content sees no end of it. */
export function useInfiniteRollingX({ startValue, endValue, durationMs }: Rolling) {
  const shift = useSharedValue(startValue);

  useEffect(() => {
    roll(shift, { startValue, endValue, durationMs });
    return () => cancelAnimation(shift);
  }, [shift, startValue, endValue, durationMs]);

  const resume = () => {
    const rolling = { startValue, endValue, durationMs };
    const remaining = getRemainingMs(shift.get(), rolling);
    shift.set(
      move(endValue, remaining, (isDone) => {
        'worklet';
        if (isDone) roll(shift, rolling);
      }),
    );
  };

  return {
    style: useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] })),
    pause: () => cancelAnimation(shift),
    resume,
  };
}

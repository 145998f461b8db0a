import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

const LONGEST_PAUSE_MS = 300;
const WIDEST_DISTANCE = 24;

type Tap = { at: number; x: number; y: number };

/** Tells whether a press comes so soon after the last one, and so close to it, that both are one double tap. */
export function createDoubleTapWatch() {
  let last: Tap | undefined;

  return (press: GestureResponderEvent | undefined): boolean => {
    // Keys and screen readers press at no place.
    const { pageX: x, pageY: y }: Partial<NativeTouchEvent> = press?.nativeEvent ?? {};
    if (x === undefined || y === undefined) return false;
    const tap = { at: Date.now(), x, y };
    const isSecond =
      last !== undefined &&
      tap.at - last.at < LONGEST_PAUSE_MS &&
      Math.hypot(x - last.x, y - last.y) < WIDEST_DISTANCE;
    last = tap;
    return isSecond;
  };
}

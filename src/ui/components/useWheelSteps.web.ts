import { useEffect, useEffectEvent, type RefObject } from 'react';
import type { View } from 'react-native';

const rowsByKey = new Map([
  ['ArrowDown', 1],
  ['ArrowUp', -1],
  ['PageDown', 5],
  ['PageUp', -5],
  ['End', Infinity],
  ['Home', -Infinity],
]);

/** One notch of a mouse wheel; touchpads send it in small parts. */
const NOTCH = 50;

/** `step` is told by how many rows the wheel or the arrow keys turn the picker. */
export function useWheelSteps(view: RefObject<View | null>, step: (rows: number) => void) {
  const turn = useEffectEvent(step);

  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return undefined;
    let turned = 0;

    const handleWheel = (event: WheelEvent) => {
      event.preventDefault();
      turned += event.deltaY;
      const rows = Math.trunc(turned / NOTCH);
      turned -= rows * NOTCH;
      if (rows !== 0) turn(Math.sign(rows));
    };
    const handleKey = (event: KeyboardEvent) => {
      const rows = rowsByKey.get(event.key);
      if (rows === undefined) return;
      event.preventDefault();
      turn(rows);
    };
    element.addEventListener('wheel', handleWheel, { passive: false });
    element.addEventListener('keydown', handleKey);
    return () => {
      element.removeEventListener('wheel', handleWheel);
      element.removeEventListener('keydown', handleKey);
    };
  }, [view]);
}

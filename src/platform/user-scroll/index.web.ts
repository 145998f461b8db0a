import { useEffect, useEffectEvent, type SyntheticEvent } from 'react';

/** Browsers tell of no drag, only of the wheel, the finger, the key or the scroll bar that moves the list. */
export function useUserScroll(tell: () => void) {
  // After a click on its text, keys move the list but go to the page.
  const handlePageKey = useEffectEvent(({ target }: KeyboardEvent) => {
    if (target === document.body) tell();
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => handlePageKey(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, []);

  return {
    onWheel: tell,
    onTouchMove: tell,
    onKeyDown: tell,
    // Only its scroll bar is the list itself: a press on one of its buttons moves nothing.
    onMouseDown: ({ target, currentTarget }: SyntheticEvent) => {
      if (target === currentTarget) tell();
    },
  };
}

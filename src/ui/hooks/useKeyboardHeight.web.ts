import { useSyncExternalStore } from 'react';

/** Toolbars that slide in and out change the visible part too, but by less than any keyboard. */
const LOWEST_KEYBOARD = 120;

function subscribe(onChange: () => void) {
  const viewport = window.visualViewport;
  viewport?.addEventListener('resize', onChange);
  return () => viewport?.removeEventListener('resize', onChange);
}

function coveredHeight() {
  const viewport = window.visualViewport;
  // A zoomed page shows less of itself as well.
  if (!viewport || viewport.scale !== 1) return 0;
  const covered = Math.round(window.innerHeight - viewport.height);
  return covered < LOWEST_KEYBOARD ? 0 : covered;
}

/** What the keyboard covers of the page: touch keyboards lie over it without resizing it. */
export const useKeyboardHeight = (): number =>
  useSyncExternalStore(subscribe, coveredHeight, () => 0);

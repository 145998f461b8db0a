import type { TrapFocus } from './types';

const TABBABLE =
  'a[href], button, input, textarea, select, [tabindex]:not([tabindex="-1"]):not([aria-disabled="true"])';

let traps: HTMLElement[] = [];

const isShown = (element: HTMLElement) => element.offsetParent !== null;

const tabbableIn = (trap: HTMLElement) =>
  [...trap.querySelectorAll<HTMLElement>(TABBABLE)].filter(isShown);

/** Modal windows stand beside the app's own element and hold the focus themselves. */
const isInWindow = (element: Element) =>
  element.closest('#root') === null && element.closest('[aria-modal="true"]') !== null;

function handleTab(event: KeyboardEvent) {
  const trap = traps.at(-1);
  const focused = document.activeElement;
  if (event.key !== 'Tab' || !trap || (focused && isInWindow(focused))) return;
  const stops = tabbableIn(trap);
  const edge = event.shiftKey ? stops[0] : stops.at(-1);
  const isInside = focused !== trap && trap.contains(focused);
  if (isInside && focused !== edge) return;
  event.preventDefault();
  (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
}

export const trapFocus: TrapFocus = (view) => {
  if (!(view instanceof HTMLElement)) return () => undefined;
  const before = document.activeElement;
  if (!view.contains(before)) {
    view.tabIndex = -1;
    view.style.outline = 'none';
    view.focus({ preventScroll: true });
  }
  if (traps.length === 0) document.addEventListener('keydown', handleTab, true);
  traps = [...traps, view];

  return () => {
    traps = traps.filter((trap) => trap !== view);
    if (traps.length === 0) document.removeEventListener('keydown', handleTab, true);
    // Whoever has taken the focus elsewhere meanwhile keeps it.
    const isLost =
      document.activeElement === document.body || view.contains(document.activeElement);
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};

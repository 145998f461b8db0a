import type { TrapFocus } from './types';

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex="0"]';
const UNREACHABLE = ':disabled, [aria-disabled="true"], [tabindex="-1"]';

let traps: HTMLElement[] = [];

const stopsIn = (trap: HTMLElement) =>
  [...trap.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => !element.matches(UNREACHABLE) && element.getClientRects().length > 0,
  );

/** Modal windows stand beside the app's own element and hold the focus themselves. */
const isInWindow = (element: Element) =>
  element.closest('#root') === null && element.closest('[aria-modal="true"]') !== null;

function handleTab(event: KeyboardEvent) {
  const trap = traps.at(-1);
  const focused = document.activeElement;
  if (event.key !== 'Tab' || !trap || (focused && isInWindow(focused))) return;
  const stops = stopsIn(trap);
  const edge = event.shiftKey ? stops[0] : stops.at(-1);
  const isInside = focused !== trap && trap.contains(focused);
  if (isInside && focused !== edge) return;
  event.preventDefault();
  ((event.shiftKey ? stops.at(-1) : stops[0]) ?? trap).focus();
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

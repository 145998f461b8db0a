/*
 * In a wide window the page is a column of a phone's width (`public/index.html`). Whoever asks how wide
 * the window is hears the column's width: this module, loaded before all others, sees to it.
 */
const page = document.documentElement;
const viewport = window.visualViewport;

if (viewport) {
  Object.defineProperty(viewport, 'width', { get: () => page.offsetWidth / viewport.scale });
}

/** How far the app stands from the window's left edge. */
export const pageLeft = (): number => page.getBoundingClientRect().left;

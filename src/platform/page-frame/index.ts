/** How far the app stands from the window's left edge: a phone's app fills its window. */
export const pageLeft = (): number => 0;

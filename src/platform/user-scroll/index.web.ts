/**
 * Browsers tell of no drag, only of the wheel, the finger or the key that moves the list. After a click on
 * its text, keys move it without its hearing of them.
 */
export const useUserScroll = (tell: () => void) => ({
  onWheel: tell,
  onTouchMove: tell,
  onKeyDown: tell,
  onMouseDown: tell,
});

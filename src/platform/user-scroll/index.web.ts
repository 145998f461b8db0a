/** Browsers tell of no drag, only of the wheel, the finger or the key that moves the list. */
export const useUserScroll = (tell: () => void) => ({
  onWheel: tell,
  onTouchMove: tell,
  onKeyDown: tell,
});

/** Two facts have to fit beside each other into half the window's width. */
export function getDynamicFontSize([first = '', second = '']: readonly string[]): number {
  const length = first.length + second.length;
  if (length > 15) return 10;
  return length > 13 ? 12 : 13;
}

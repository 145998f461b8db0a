const pieceWidths = [2, 3, 3];

/** "1.2.3" as 1002003, so that versions compare as numbers. */
function convertVersionStringToNumber(version: string): number {
  const pieces = version.split('.');
  return Number(pieceWidths.map((width, i) => (pieces[i] ?? '0').padStart(width, '0')).join(''));
}

export function isSupportedAppVersion(minimum?: string, current?: string): boolean {
  if (!minimum || !current) return false;
  return convertVersionStringToNumber(current) >= convertVersionStringToNumber(minimum);
}

/** Each value owns an equal share of the row; a finger beside the row means the value at that end. */
export function getTouchedValue(
  x: number,
  rowWidth: number,
  values: readonly number[],
): number | undefined {
  if (rowWidth <= 0) return undefined;
  const index = Math.floor((x / rowWidth) * values.length);
  return values[Math.min(Math.max(index, 0), values.length - 1)];
}

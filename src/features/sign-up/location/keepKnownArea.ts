/** Prefecture and city as far as the list has them: it can differ from the one they were chosen from. */
export function keepKnownArea(
  [prefecture = '', city = '']: readonly string[],
  areas: Record<string, readonly string[]>,
): string[] {
  const cities = areas[prefecture];
  if (!cities) return [];
  return cities.includes(city) ? [prefecture, city] : [prefecture];
}

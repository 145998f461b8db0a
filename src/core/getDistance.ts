const EARTH_RADIUS = 6_371_000;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two places that are given in degrees. */
export function getDistance(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const halfLat = Math.sin(toRadians(lat2 - lat1) / 2);
  const halfLon = Math.sin(toRadians(lon2 - lon1) / 2);
  const chord = halfLat ** 2 + Math.cos(toRadians(lat1)) * Math.cos(toRadians(lat2)) * halfLon ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(chord)));
}

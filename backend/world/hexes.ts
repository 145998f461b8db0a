import type { GeoPoint } from '../../src/core/api/records/profile';

/** Metres from the centre of a cell to its corners. */
const size = 900;
const metresPerDegree = 111_320;
/** One flat grid for both markets; cells are true to size at this latitude. */
const longitudeScale = metresPerDegree * Math.cos((37 * Math.PI) / 180);

/** Column and row in the grid of hexagons that stand on a corner. */
interface Hex {
  q: number;
  r: number;
}

export const hexIdOf = ({ q, r }: Hex) => `${q}.${r}`;

export function parseHexId(id: string): Hex | undefined {
  const [, q, r] = /^(-?\d+)\.(-?\d+)$/.exec(id) ?? [];
  return q === undefined || r === undefined ? undefined : { q: Number(q), r: Number(r) };
}

export function hexAt({ latitude, longitude }: GeoPoint): Hex {
  const x = (longitude * longitudeScale) / size;
  const y = (latitude * metresPerDegree) / size;
  const q = (Math.sqrt(3) / 3) * x - y / 3;
  const r = (2 / 3) * y;
  const s = -q - r;
  const rounded = { q: Math.round(q), r: Math.round(r), s: Math.round(s) };
  // The three rounded axes must add up to zero; the one that was rounded most gives way.
  const errors = {
    q: Math.abs(rounded.q - q),
    r: Math.abs(rounded.r - r),
    s: Math.abs(rounded.s - s),
  };
  if (errors.q > errors.r && errors.q > errors.s) rounded.q = -rounded.r - rounded.s;
  else if (errors.r > errors.s) rounded.r = -rounded.q - rounded.s;
  return { q: rounded.q + 0, r: rounded.r + 0 };
}

export function centreOf({ q, r }: Hex): GeoPoint {
  return {
    latitude: (1.5 * r * size) / metresPerDegree,
    longitude: (Math.sqrt(3) * (q + r / 2) * size) / longitudeScale,
  };
}

/** The cell itself first, then the cells around it up to that many steps away. */
export function hexesAround({ q, r }: Hex, steps: number): Hex[] {
  const around: (Hex & { distance: number })[] = [];
  for (let dq = -steps; dq <= steps; dq++) {
    for (let dr = Math.max(-steps, -dq - steps); dr <= Math.min(steps, -dq + steps); dr++) {
      around.push({
        q: q + dq,
        r: r + dr,
        distance: Math.max(Math.abs(dq), Math.abs(dr), Math.abs(dq + dr)),
      });
    }
  }
  return around
    .sort((one, other) => one.distance - other.distance)
    .map((hex) => ({ q: hex.q, r: hex.r }));
}

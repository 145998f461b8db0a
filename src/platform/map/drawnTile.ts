/**
 * A quiet made-up landscape for maps without a tile service: gently winding roads, parks and a river.
 * Every line is a function of the place in the world, so neighbouring tiles fit together and a town stays
 * the same town at each zoom.
 */
type Tile = { x: number; y: number; z: number };

const SIDE = 256;
/** Lengths below are sides of a tile of this zoom level: some two kilometres. */
const BASE_ZOOM = 14;
const STEPS = 8;

const ROAD_DISTANCE = 0.19;
const MAIN_ROAD_EVERY = 5;
const RIVER_DISTANCE = 6;

const COLORS = { land: '#eae8e5', park: '#d7e1ca', water: '#dce1ea', road: '#f6f5f3' };

/** Between 0 and 1, always the same for the same numbers. */
function chance(...seeds: number[]): number {
  const mixed = seeds.reduce((sum, seed, index) => sum + seed * (12.9898 + 65.12 * index), 0.5);
  const noise = Math.sin(mixed) * 43_758.5453;
  return noise - Math.floor(noise);
}

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** How far a line with this number bends away from its place, at a point along it. */
const bend = (line: number, along: number) =>
  0.07 * Math.sin(along * 1.7 + line * 0.35) + 0.02 * Math.sin(along * 5.3 + line);

/** Address of the picture of one tile, which needs no server. */
export function drawnTile({ x, y, z }: Tile): string {
  const size = 2 ** (BASE_ZOOM - z);
  const [left, top] = [x * size, y * size];
  const toPixels = (length: number) => Math.round((length / size) * SIDE * 10) / 10;

  /** A line across the whole tile and a little beyond. */
  const line = (isUpright: boolean, place: number, number: number) => {
    const start = isUpright ? top : left;
    const points = range(-1, STEPS + 1).map((step) => {
      const along = start + (step / STEPS) * size;
      const across = place + bend(number, along);
      return isUpright
        ? `${toPixels(across - left)} ${toPixels(along - top)}`
        : `${toPixels(along - left)} ${toPixels(across - top)}`;
    });
    return `M${points.join('L')}`;
  };
  const stroke = (d: string, color: string, width: number) =>
    `<path d="${d}" stroke="${color}" stroke-width="${toPixels(width)}"/>`;

  const parks = range(Math.floor(left) - 1, Math.ceil(left + size)).flatMap((column) =>
    range(Math.floor(top) - 1, Math.ceil(top + size)).flatMap((row) => {
      if (chance(column, row) > 0.55) return [];
      const [cx, cy] = [column + chance(column, row, 1), row + chance(column, row, 2)];
      const [rx, ry] = [0.08 + 0.2 * chance(column, row, 3), 0.08 + 0.14 * chance(column, row, 4)];
      return `<ellipse cx="${toPixels(cx - left)}" cy="${toPixels(cy - top)}" rx="${toPixels(rx)}" ry="${toPixels(ry)}"/>`;
    }),
  );
  const roads = [true, false].flatMap((isUpright) => {
    const start = isUpright ? left : top;
    const first = Math.floor(start / ROAD_DISTANCE) - 1;
    const last = Math.ceil((start + size) / ROAD_DISTANCE) + 1;
    return range(first, last).flatMap((number) => {
      const isMain = number % MAIN_ROAD_EVERY === 0;
      if (!isMain && z < BASE_ZOOM - 1) return [];
      const place = (number + 0.35 * chance(number, isUpright ? 1 : 2)) * ROAD_DISTANCE;
      return stroke(line(isUpright, place, number), COLORS.road, isMain ? 0.022 : 0.009);
    });
  });
  const rivers = range(
    Math.floor(top / RIVER_DISTANCE) - 1,
    Math.ceil((top + size) / RIVER_DISTANCE),
  ).map((number) => stroke(line(false, (number + 0.4) * RIVER_DISTANCE, 0), COLORS.water, 0.42));

  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" fill="none"><path fill="${COLORS.land}" d="M0 0h${SIDE}v${SIDE}H0z"/><g fill="${COLORS.park}">${parks.join('')}</g>${rivers.join('')}${roads.join('')}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

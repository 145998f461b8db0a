import type { Coordinates } from '@/platform/location';

type Size = { width: number; height: number };
type Tile = { zoom: number; x: number; y: number; left: number; top: number; size: number };

const TILE_SIZE = 256;

/** Map services lay the earth out as a square; a place stands in it between 0 and 1. */
const across = (longitude: number) => (longitude + 180) / 360;
const down = (latitude: number) =>
  (1 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI) / 2;

const range = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

/** The tiles that fill a frame with the place in its middle and `span` degrees in each direction. */
export function tilesAround(
  { latitude, longitude }: Coordinates,
  span: number,
  { width, height }: Size,
): Tile[] {
  const latitudes = down(latitude - span / 2) - down(latitude + span / 2);
  const worldSize = Math.min(width / (span / 360), height / latitudes);
  const zoom = Math.ceil(Math.log2(worldSize / TILE_SIZE));
  const size = worldSize / 2 ** zoom;
  const left = across(longitude) * worldSize - width / 2;
  const top = down(latitude) * worldSize - height / 2;

  const columns = range(Math.floor(left / size), Math.ceil((left + width) / size) - 1);
  const rows = range(Math.floor(top / size), Math.ceil((top + height) / size) - 1);
  return rows.flatMap((y) =>
    columns.map((x) => ({ zoom, x, y, left: x * size - left, top: y * size - top, size })),
  );
}

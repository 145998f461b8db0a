import { tilesAround } from './tilesAround';

const seoul = { latitude: 37.5665, longitude: 126.978 };

test.each([
  { width: 358, height: 500 },
  { width: 1200, height: 300 },
])('the tiles cover the frame of $width × $height without a gap', ({ width, height }) => {
  const tiles = tilesAround(seoul, 0.02, { width, height });
  const size = tiles[0]?.size ?? 0;
  const lefts = [...new Set(tiles.map(({ left }) => left))];
  const tops = [...new Set(tiles.map(({ top }) => top))];
  expect(tiles).toHaveLength(lefts.length * tops.length);
  for (const [starts, length] of [
    [lefts, width],
    [tops, height],
  ] as const) {
    expect(Math.min(...starts)).toBeLessThanOrEqual(0);
    expect(Math.max(...starts) + size).toBeGreaterThanOrEqual(length);
    starts
      .slice(1)
      .forEach((start, index) => expect(start - (starts[index] ?? 0)).toBeCloseTo(size));
  }
});

test('the place stands in the middle, on the tile that map services give for it', () => {
  const tiles = tilesAround(seoul, 0.02, { width: 300, height: 300 });
  const { zoom, x, y, size, left, top } = tiles.find(
    (tile) =>
      tile.left <= 150 &&
      tile.left + tile.size > 150 &&
      tile.top <= 150 &&
      tile.top + tile.size > 150,
  ) ?? { zoom: 0, x: 0, y: 0, size: 1, left: 0, top: 0 };
  // By the formula that OpenStreetMap publishes for its tile names.
  const radians = (seoul.latitude * Math.PI) / 180;
  const wantedX = ((seoul.longitude + 180) / 360) * 2 ** zoom;
  const wantedY =
    ((1 - Math.log(Math.tan(radians) + 1 / Math.cos(radians)) / Math.PI) / 2) * 2 ** zoom;
  expect(x + (150 - left) / size).toBeCloseTo(wantedX, 3);
  expect(y + (150 - top) / size).toBeCloseTo(wantedY, 3);
});

import { crc32, deflateSync } from 'node:zlib';

/** Flat drawings need few colours: with a palette their files are a third as large. */

type Color = readonly [red: number, green: number, blue: number, alpha: number];
type Counted = { color: Color; count: number };

const CHANNELS = [0, 1, 2, 3] as const;
const MOST_COLORS = 256;
/** The colours of the large areas stay as they are; those along the edges share the rest. */
const KEPT_COLORS = 96;

const unpack = (value: number): Color => [
  value & 255,
  (value >> 8) & 255,
  (value >> 16) & 255,
  value >>> 24,
];

const average = (box: readonly Counted[]): Color => {
  const total = box.reduce((sum, { count }) => sum + count, 0);
  const mean = (channel: number) =>
    Math.round(
      box.reduce((sum, { color, count }) => sum + (color[channel] ?? 0) * count, 0) / total,
    );
  return [mean(0), mean(1), mean(2), mean(3)];
};

/** The channel in which the colours of a box lie farthest apart, and how much that shows. */
function widest(box: readonly Counted[]) {
  const middle = average(box);
  const spreads = CHANNELS.map((channel) => ({
    channel,
    spread: box.reduce(
      (sum, { color, count }) => sum + (color[channel] - middle[channel]) ** 2 * Math.sqrt(count),
      0,
    ),
  }));
  return spreads.reduce((most, next) => (next.spread > most.spread ? next : most));
}

function makePalette(colors: readonly Counted[]): Counted[][] {
  const sorted = [...colors].sort((a, b) => b.count - a.count);
  const kept = sorted.slice(0, KEPT_COLORS).map((color) => [color]);
  const rest = sorted.slice(KEPT_COLORS);
  if (rest.length === 0) return kept;
  const boxes = [{ box: rest, ...widest(rest) }];
  while (boxes.length < MOST_COLORS - KEPT_COLORS) {
    boxes.sort((a, b) => b.spread - a.spread);
    const [first] = boxes;
    if (!first || first.spread === 0) break;
    const middle = average(first.box)[first.channel];
    const parts = [
      first.box.filter(({ color }) => color[first.channel] <= middle),
      first.box.filter(({ color }) => color[first.channel] > middle),
    ].filter((box) => box.length > 0);
    if (parts.length < 2) {
      first.spread = 0;
      continue;
    }
    boxes.splice(0, 1, ...parts.map((box) => ({ box, ...widest(box) })));
  }
  return [...kept, ...boxes.map(({ box }) => box)];
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** `pixels` holds red, green, blue and alpha of every point, row by row. */
export function indexedPng(pixels: Uint8Array, width: number): Buffer {
  const height = pixels.length / 4 / width;
  const points = new Uint32Array(pixels.slice().buffer);
  const counts = new Map<number, number>();
  for (const point of points) counts.set(point, (counts.get(point) ?? 0) + 1);

  const boxes = makePalette([...counts].map(([value, count]) => ({ color: unpack(value), count })));
  const places = new Map<string, number>();
  boxes.forEach((box, index) => box.forEach(({ color }) => places.set(color.join(), index)));
  const indexes = new Map(
    [...counts.keys()].map((value) => [value, places.get(unpack(value).join()) ?? 0]),
  );

  const rows = Buffer.alloc((width + 1) * height);
  points.forEach((point, index) => {
    rows[index + Math.floor(index / width) + 1] = indexes.get(point) ?? 0;
  });
  const palette = boxes.map(average);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(([red, green, blue]) => [red, green, blue]))),
    chunk('tRNS', Buffer.from(palette.map(([, , , alpha]) => alpha))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

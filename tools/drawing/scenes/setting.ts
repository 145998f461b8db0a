import { createRandom } from '../../../backend/portraits/random';
import {
  box,
  circle,
  ellipse,
  fill,
  group,
  line,
  path,
  shade,
} from '../../../backend/portraits/shapes';
import { fade, glow, HEIGHT, WIDTH } from './light';

/** Things that stand, hang and shine in more than one picture. */

/** Lights on a slack line between two points. */
export function lightString(
  from: readonly [number, number],
  to: readonly [number, number],
  sag: number,
  count: number,
  colors: readonly string[] = ['#FFE2A0'],
): string {
  const at = (share: number): [number, number] => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share + 4 * sag * share * (1 - share),
  ];
  const middle = at(0.5);
  const cord = path('M', ...from, 'Q', middle[0], 2 * middle[1] - (from[1] + to[1]) / 2, ...to);
  const bulbs = Array.from({ length: count }, (_, index) => {
    const [x, y] = at((index + 0.5) / count);
    const color = colors[index % colors.length] ?? '#FFE2A0';
    return (
      glow(x, y + 20, 62, color, 0.5) +
      box(x - 5, y, 10, 12, '#2A2140', 2) +
      ellipse(x, y + 22, 10, 13, shade(color, 0.4))
    );
  });
  return line(cord, '#2A2140', 4) + bulbs.join('');
}

export function skyline(
  seed: string,
  ground: number,
  low: number,
  high: number,
  color: string,
  windows: string,
  lit: number,
): string {
  const random = createRandom(seed);
  let towers = '';
  for (let x = -20; x < WIDTH;) {
    const width = random.between(52, 118);
    const height = random.between(low, high);
    towers += box(x, ground - height, width + 1, height, color, 4);
    for (let column = x + 12; column < x + width - 14; column += 19) {
      for (let row = ground - height + 16; row < ground - 16; row += 24) {
        if (random.chance(lit))
          towers += box(column, row, 9, 12, windows, 1, random.between(0.35, 0.9));
      }
    }
    x += width;
  }
  return towers;
}

/** Far lights out of focus. */
export function bokeh(
  seed: string,
  [left, top, right, bottom]: readonly [number, number, number, number],
  count: number,
  colors: readonly [string, ...string[]],
  size: readonly [number, number] = [14, 40],
  opacity = 0.4,
): string {
  const random = createRandom(seed);
  return Array.from({ length: count }, () =>
    circle(
      random.between(left, right),
      random.between(top, bottom),
      random.between(...size),
      random.pick(colors),
      Math.round(random.between(opacity * 0.4, opacity) * 100) / 100,
    ),
  ).join('');
}

const petal = 'M0 0C-9-7-9-18 0-21 9-18 9-7 0 0Z';

const flower = (x: number, y: number, size: number, turn: number, color: string, heart: string) =>
  group(
    `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)}) scale(${size.toFixed(2)})`,
    [0, 72, 144, 216, 288].map((angle) => group(`rotate(${angle})`, fill(petal, color))).join('') +
      circle(0, 0, 4, heart),
  );

/** A cloud of cherry blossoms along a branch. */
export function blossoms(
  seed: string,
  points: readonly (readonly [x: number, y: number, r: number])[],
  [dark, middle, light]: readonly [string, string, string],
): string {
  const random = createRandom(seed);
  const layer = (color: string, shift: number, share: number) =>
    points.map(([x, y, r]) => circle(x + shift, y + shift, r * share, color)).join('');
  const flowers = points.flatMap(([x, y, r]) =>
    Array.from({ length: Math.round(r / 9) }, () => {
      const angle = random.between(0, Math.PI * 2);
      const reach = r * Math.sqrt(random.between(0, 1)) * 1.06;
      return flower(
        x + Math.cos(angle) * reach,
        y + Math.sin(angle) * reach,
        random.between(0.7, 1.25),
        random.between(0, 72),
        random.pick([light, light, middle]),
        '#D9688F',
      );
    }),
  );
  return layer(dark, 10, 1) + layer(middle, -8, 0.84) + flowers.join('');
}

/** Leaves or petals on their way down; none crosses the name. */
export const fallingPetals = (seed: string, count: number, color: string, d = petal) => {
  const random = createRandom(seed);
  return Array.from({ length: count }, () => {
    const x = random.between(0, WIDTH);
    const y = random.between(200, 1950);
    const turn = random.between(0, 360).toFixed(0);
    const size = random.between(0.8, 1.5).toFixed(2);
    const opacity = Math.round(random.between(0.45, 0.95) * 100) / 100;
    return Math.abs(x - WIDTH / 2) < 350 && y > 900 && y < 1220
      ? ''
      : group(
          `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn}) scale(${size})`,
          fill(d, color, opacity),
        );
  }).join('');
};

export const lantern = (x: number, y: number, size: number, color: string, band = '#3A1F3D') =>
  glow(x, y + 50 * size, 150 * size, color, 0.55) +
  group(
    `translate(${x} ${y}) scale(${size})`,
    box(-20, 0, 40, 10, band, 3) +
      fill('M-24 8H24C56 26 56 78 24 96H-24C-56 78-56 26-24 8Z', color) +
      fill('M-10 8H10C22 30 22 74 10 96H-10C-22 74-22 30-10 8Z', shade(color, 0.45), 0.75) +
      [28, 44, 60, 76]
        .map((row) => line(`M-42 ${row}Q0 ${row + 8} 42 ${row}`, shade(color, -0.25), 2, 0.5))
        .join('') +
      box(-20, 94, 40, 10, band, 3) +
      line('M0 104V128', band, 4),
  );

export const hangingLamp = (x: number, y: number, size: number, shadeColor: string) =>
  glow(x, y + 70 * size, 330 * size, '#FFD08A', 0.6) +
  line(`M${x} -10V${y}`, '#1E1530', 5) +
  group(
    `translate(${x} ${y}) scale(${size})`,
    ellipse(0, 62, 58, 17, '#FFF2CF') +
      fill('M-78 62C-70 6-34-6-14-8V-22H14V-8C34-6 70 6 78 62 40 50-40 50-78 62Z', shadeColor) +
      line('M-54 34Q-40 12-18 6', '#FFFFFF', 5, 0.3),
  );

export const plant = (x: number, y: number, size: number, leaf: string, pot: string) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    fill(
      'M0 0C-20-90-90-110-96-180-30-170 0-100 0 0 4-110 40-190 100-200 96-110 40-90 0 0Z',
      shade(leaf, -0.18),
    ) +
      fill('M0 0C-34-60-30-180 4-236 40-170 32-70 0 0Z', leaf) +
      fill('M-52 0H52L38 96H-38Z', pot),
  );

/**
 * Keeps the writing over a picture readable: the clock at the top, the name a little above the
 * middle and the buttons at the bottom.
 */
export const readable = (tone: string, behindName = 0.4) =>
  fade(
    [
      [0, tone, 0.5],
      [0.1, tone, 0.12],
      [0.2, tone, 0],
    ],
    0,
  ) +
  glow(WIDTH / 2, HEIGHT * 0.44, 700, tone, behindName, 0.42) +
  fade([
    [0.72, tone, 0],
    [0.81, tone, 0.52],
    [0.9, tone, 0.86],
    [1, tone, 0.94],
  ]);

import { createRandom } from '../../../backend/portraits/random';
import { box, circle, fill, group, line, shade } from '../../../backend/portraits/shapes';
import { fade, form, glow, HEIGHT, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { hangingLamp, plant, readable } from './setting';

const COVERS = [
  '#E2725B',
  '#F2C24F',
  '#5E8C9A',
  '#8E6BE0',
  '#F4EADB',
  '#3F4D78',
  '#D98EA4',
  '#6FA287',
] as const;

/** A record sleeve with a plain design of its own. */
function sleeve(x: number, y: number, side: number, order: number): string {
  const color = COVERS[order % COVERS.length] ?? '#E2725B';
  const accent = COVERS[(order * 3 + 2) % COVERS.length] ?? '#F4EADB';
  const ink = color === accent ? '#FFFFFF' : accent;
  const s = side / 100;
  const designs = [
    circle(50, 46, 27, ink) + circle(50, 46, 12, color),
    fill('M0 100 50 30 100 100Z', ink) + circle(72, 26, 12, ink),
    [20, 38, 56, 74]
      .map((row) => line(`M14 ${row}Q32 ${row - 14} 50 ${row}T86 ${row}`, ink, 6))
      .join(''),
    box(16, 16, 30, 68, ink, 15) + box(54, 16, 30, 68, shade(ink, 0.3), 15),
    circle(34, 60, 22, ink) + circle(62, 42, 22, shade(ink, 0.4), 0.9),
  ];
  return group(
    `translate(${x} ${y}) scale(${s})`,
    `<rect width="100" height="100" rx="3" fill="${color}"/>${designs[order % designs.length] ?? ''}`,
  );
}

const shelves = [250, 480, 710]
  .map(
    (y, row) =>
      [0, 1, 2, 3, 4, 5]
        .map((column) => sleeve(26 + column * 184, y - 166, 158, row * 11 + column * 7))
        .join('') +
      box(0, y, WIDTH, 22, '#8F5F45') +
      box(0, y + 22, WIDTH, 18, '#2A1536', 0, 0.45),
  )
  .join('');

const headphones =
  line('M-126 8C-136-240 136-240 126 8', '#FFFFFF', 17) +
  box(-148, -34, 40, 84, '#773BEB', 18) +
  box(108, -34, 40, 84, '#773BEB', 18);

const crates = () => {
  const random = createRandom('crates');
  const row = (left: number, right: number, y: number) => {
    let tops = '';
    for (let x = left; x < right; x += 15) {
      tops += box(x, y - random.between(46, 74), 13, 120, random.pick(COVERS), 2);
    }
    return tops;
  };
  return (
    row(30, 540, 1930) +
    row(600, 1100, 1930) +
    box(10, 1920, 545, 500, '#9C6A4C', 8) +
    box(580, 1920, 535, 500, '#9C6A4C', 8) +
    box(10, 1920, 545, 20, '#C08B66', 8) +
    box(580, 1920, 535, 20, '#C08B66', 8)
  );
};

const shownSleeve = group(
  'rotate(-7)',
  circle(70, -40, 92, '#221A33') +
    circle(70, -40, 30, '#F2C24F') +
    box(-112, -150, 220, 220, '#F4EADB', 4) +
    circle(-2, -50, 66, '#E2725B') +
    line('M-90 30Q-46 4-2 30T86 30', '#773BEB', 13) +
    line('M-90 50Q-46 24-2 50T86 50', '#773BEB', 8),
);

/** Two people find the same record in a small shop. */
export const records = () =>
  form({ from: [0.2, -1], color: '#FFD08A', shadow: '#22103F' }) +
  box(0, 0, WIDTH, HEIGHT, '#3F3358') +
  fade(
    [
      [0, '#35264F'],
      [0.5, '#4C3B6E'],
      [1, '#33254E'],
    ],
    0,
  ) +
  shelves +
  fade(
    [
      [0, '#241538', 0.72],
      [0.6, '#241538', 0.3],
      [1, '#241538', 0.42],
    ],
    0,
    760,
  ) +
  glow(562, 1320, 760, '#C98AF0', 0.24) +
  hangingLamp(236, 560, 1.2, '#F2B84B') +
  hangingLamp(890, 560, 1.2, '#F2B84B') +
  plant(1040, 1640, 1.5, '#5E9A74', '#E2725B') +
  drawPerson({
    person: someone('F', 'bob', '#5F3F2C', '#F7D3B6'),
    clothes: { kind: 'tee', color: '#F4EADB' },
    expression: 'beam',
    turn: { across: 34, down: 6 },
    tilt: 8,
    at: [300, 1424],
    size: 1.02,
    hat: headphones,
    arms: [
      {
        shoulder: [-132, 342],
        elbow: [-258, 420],
        wrist: [-166, 156],
        hand: 'rest',
        sleeve: 0,
        bend: 8,
      },
      {
        shoulder: [132, 342],
        elbow: [180, 570],
        wrist: [40, 560],
        hand: 'rest',
        sleeve: 0,
        flipped: true,
      },
    ],
  }) +
  drawPerson({
    person: someone('M', 'fringe', '#2B2023', '#EDBE9A', { glasses: 'round' }),
    clothes: { kind: 'overshirt', color: '#6FA287' },
    expression: 'laugh',
    turn: { across: -36, down: 6 },
    tilt: -3,
    at: [838, 1372],
    size: 1.02,
    arms: [
      { shoulder: [162, 348], elbow: [226, 580], wrist: [60, 500], hand: 'rest', flipped: true },
      {
        shoulder: [-162, 348],
        elbow: [-210, 600],
        wrist: [-176, 440],
        hand: 'grip',
        held: shownSleeve,
        flipped: true,
        isForward: true,
      },
    ],
  }) +
  crates() +
  readable('#190F30', 0.3);

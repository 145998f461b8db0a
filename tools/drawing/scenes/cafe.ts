import { createRandom } from '../../../backend/portraits/random';
import { box, circle, ellipse, fill, group, line } from '../../../backend/portraits/shapes';
import { fade, form, HEIGHT, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { bokeh, hangingLamp, plant, readable, skyline } from './setting';

const TABLE = 1880;

const snow = () => {
  const random = createRandom('snow');
  return Array.from({ length: 90 }, () =>
    circle(
      random.between(130, 1000),
      random.between(330, 1540),
      random.between(3, 9),
      '#FFFFFF',
      0.75,
    ),
  ).join('');
};

const windowView =
  '<clipPath id="pane"><path d="M118 1600V740Q118 330 562 330T1007 740V1600Z"/></clipPath>' +
  `<g clip-path="url(#pane)">${
    fade(
      [
        [0, '#1F1D52'],
        [0.5, '#3D3A86'],
        [1, '#8A6BB8'],
      ],
      330,
      1270,
    ) +
    skyline('street', 1470, 90, 290, '#2C2A66', '#FFD79A', 0.22) +
    bokeh(
      'street',
      [140, 1140, 1000, 1480],
      26,
      ['#FFC98A', '#FF9F9F', '#FFE9B8', '#B9A2FF'],
      [16, 40],
      0.5,
    ) +
    box(100, 1470, 930, 140, '#D9D2F2') +
    snow()
  }</g>` +
  line('M118 1600V740Q118 330 562 330T1007 740V1600', '#6B4034', 26) +
  line('M312 388V1600M812 388V1600M118 800H1007', '#6B4034', 13) +
  fill('M130 1600V1560Q230 1530 330 1556T562 1548 790 1556 996 1552V1600Z', '#FFFFFF', 0.9);

const mug = (color: string) =>
  line('M30-22Q58-20 54 8T28 26', color, 11) +
  fill('M-38-46H38L32 48Q0 58-32 48Z', color) +
  ellipse(0, -46, 38, 9, '#6E4230') +
  ellipse(-2, -46, 24, 5, '#E9C9A0');

const steam = (x: number, y: number) =>
  line(`M${x} ${y}q-18-26 0-52t0-52M${x + 26} ${y - 8}q-14-22 0-44t0-44`, '#FFFFFF', 7, 0.28);

const cake = group(
  'translate(560 1846)',
  ellipse(0, 62, 150, 26, '#F4EFE6') +
    ellipse(0, 56, 120, 18, '#DDD3E6') +
    fill('M-92 48V-26L70-50 96-10V48Z', '#FFF1DC') +
    fill('M-92-26 70-50 96-10-60 10Z', '#FFFFFF') +
    fill('M-92 6-60 30 96 12V24L-60 44-92 20Z', '#F08FA0') +
    circle(18, -44, 22, '#E2434F') +
    line('M18-64q8-14 20-14', '#5E8F5A', 6),
);

/** Three friends around a café table while it snows outside. */
export const cafe = () =>
  form({ from: [0.3, -1], color: '#FFD79A', shadow: '#2A1040' }) +
  box(0, 0, WIDTH, HEIGHT, '#5A3347') +
  fade(
    [
      [0, '#2A1636', 0.9],
      [0.5, '#4A2740', 0.2],
    ],
    0,
  ) +
  windowView +
  hangingLamp(190, 330, 1.15, '#E06A4E') +
  hangingLamp(562, 190, 1.3, '#E06A4E') +
  hangingLamp(936, 330, 1.15, '#E06A4E') +
  plant(1046, 1540, 1.35, '#5E9A74', '#C97B5B') +
  drawPerson({
    person: someone('M', 'perm', '#3A2720', '#F3CBAC', { glasses: 'round' }),
    clothes: { kind: 'knit', color: '#5E8C7F' },
    expression: 'laugh',
    turn: { across: 26, down: 8 },
    tilt: 3,
    at: [548, 1386],
    size: 0.88,
  }) +
  drawPerson({
    person: someone('F', 'bob', '#241E2B', '#F9DCC4'),
    clothes: { kind: 'knit', color: '#F4EADB' },
    expression: 'laugh',
    turn: { across: 36, down: 4 },
    tilt: -4,
    at: [228, 1440],
    size: 0.94,
    arms: [
      {
        shoulder: [-132, 342],
        elbow: [-176, 556],
        wrist: [-40, 400],
        hand: 'grip',
        held: mug('#773BEB'),
      },
      { shoulder: [132, 342], elbow: [196, 550], wrist: [70, 430], hand: 'rest', flipped: true },
    ],
  }) +
  drawPerson({
    person: someone('F', 'bun', '#6F4A34', '#F3CBAC'),
    clothes: { kind: 'cardigan', color: '#D9705C' },
    expression: 'beam',
    turn: { across: -36, down: 4 },
    tilt: -7,
    at: [892, 1440],
    size: 0.94,
    arms: [
      { shoulder: [132, 342], elbow: [190, 560], wrist: [50, 500], hand: 'rest', flipped: true },
      { shoulder: [-132, 342], elbow: [-206, 540], wrist: [-230, 372], hand: 'open' },
    ],
  }) +
  ellipse(562, TABLE + 210, 760, 256, '#B5765A') +
  box(0, TABLE + 200, WIDTH, 400, '#B5765A') +
  cake +
  group('translate(300 1900)', mug('#F2C24F')) +
  steam(292, 1836) +
  group('translate(838 1896)', mug('#FFFFFF')) +
  steam(830, 1832) +
  readable('#1C0F33', 0.3);

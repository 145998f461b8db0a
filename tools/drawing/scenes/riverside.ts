import { createRandom } from '../../../backend/portraits/random';
import { box, circle, ellipse, fill, group, line } from '../../../backend/portraits/shapes';
import { fade, form, glow, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { lightString, readable, skyline } from './setting';

const HORIZON = 905;

const tower = group(
  'translate(872 700)',
  fill('M-260 205Q-150 60 0 40T270 205Z', '#2B2358') +
    fill('M-9 46-5-128H5L9 46Z', '#C9BBEF') +
    fill('M-34-128H34L24-96H-24Z', '#E9E0FF') +
    box(-30, -146, 60, 18, '#8F6BE8', 6) +
    box(-3, -236, 6, 92, '#E9E0FF') +
    circle(0, -238, 6, '#FF7F9E'),
);

const lampColor = (index: number) =>
  ['#FFB36B', '#FF7FA8', '#B58BFF', '#7FC8FF'][Math.floor(index / 4.4)] ?? '#FFB36B';

function bridge(): string {
  const arches = [0, 1, 2, 3].map((index) => {
    const x = -60 + index * 190;
    return (
      line(`M${x} 872Q${x + 95} 800 ${x + 190} 872`, '#6F5BB5', 9) +
      box(x + 186, 864, 14, 60, '#3B2F73')
    );
  });
  const lamps = Array.from({ length: 17 }, (_, index) => {
    const color = lampColor(index);
    return glow(10 + index * 43, 878, 34, color, 0.9) + circle(10 + index * 43, 878, 5, '#FFF6E0');
  });
  return arches.join('') + box(-20, 870, 760, 15, '#4D3F8F') + lamps.join('');
}

function water(): string {
  const random = createRandom('water');
  // The lamps of the bridge and a few windows lie broken on the water.
  const streaks = Array.from({ length: 120 }, (_, index) => {
    const isLamp = index < 86;
    const depth = random.between(0, 1) ** 1.7;
    const lamp = index % 17;
    const x = isLamp ? 10 + lamp * 43 : random.between(740, WIDTH);
    const width = random.between(18, 46) * (0.6 + depth * 1.3);
    return box(
      x - width / 2 + random.between(-12, 12) * depth,
      HORIZON + 12 + depth * 400,
      width,
      5 + depth * 3,
      isLamp ? lampColor(lamp) : '#FFE2A0',
      4,
      Math.round((0.62 - depth * 0.5) * (isLamp ? 100 : 55)) / 100,
    );
  });
  return (
    fade(
      [
        [0, '#7A519F'],
        [0.3, '#45377F'],
        [1, '#2A2560'],
      ],
      HORIZON,
      620,
    ) + streaks.join('')
  );
}

const can = (color: string) =>
  box(-29, -66, 58, 116, color, 9) +
  box(-25, -72, 50, 12, '#E6E3EE', 4) +
  box(-29, -30, 58, 34, '#FFFFFF', 0, 0.85);

const noodles = group(
  'translate(812 1856)',
  fill('M-62-70H62L48 66H-48Z', '#F4EFE6') +
    fill('M-58-34H58L53 18H-53Z', '#E2553F') +
    ellipse(0, -70, 62, 15, '#F7B56A') +
    line('M-34-72Q-16-82 2-72T36-72', '#FFE3A6', 7) +
    line('M-10-78 54-190M4-76 72-184', '#E9C9A0', 8) +
    line('M-22-104q-16-26 0-50t0-50M14-112q-14-24 0-44t0-44', '#FFFFFF', 7, 0.22),
);

const chicken = group(
  'translate(480 1836)',
  [
    [-112, 6, 46],
    [-50, -14, 52],
    [26, -12, 54],
    [98, 4, 48],
    [-12, -46, 44],
    [54, -42, 40],
  ]
    .map(
      ([x = 0, y = 0, r = 0]) =>
        ellipse(x, y, r, r * 0.8, '#C97B33') +
        ellipse(x - 3, y - 5, r * 0.86, r * 0.64, '#DE9544') +
        ellipse(x - r * 0.24, y - r * 0.3, r * 0.38, r * 0.2, '#F6C27C', 0.9),
    )
    .join('') +
    fill('M-168 10H168L146 96H-146Z', '#773BEB') +
    fill('M-168 10H168L164 28H-164Z', '#9A6BF2') +
    fill('M0 82C-22 66-30 52-18 44-8 40-2 48 0 54 2 48 8 40 18 44 30 52 22 66 0 82Z', '#FFFFFF'),
);

const picnicTable =
  box(0, 1890, WIDTH, 110, '#B98058') +
  box(0, 1890, WIDTH, 14, '#E0A878') +
  box(0, 1996, WIDTH, 440, '#5E3D42');

/** Two friends with fried chicken and a drink by the river, the lit bridge behind them. */
export const riverside = () =>
  form({ from: [0.9, -0.7], color: '#FFC98A', shadow: '#1B1045' }) +
  fade(
    [
      [0, '#17153F'],
      [0.45, '#35276F'],
      [0.8, '#7A4C9E'],
      [1, '#E58FA0'],
    ],
    0,
    HORIZON,
  ) +
  [
    [120, 330],
    [260, 210],
    [420, 420],
    [560, 170],
    [700, 360],
    [905, 250],
    [1040, 400],
    [330, 560],
    [1010, 150],
  ]
    .map(([x = 0, y = 0], index) => circle(x, y, index % 3 === 0 ? 5 : 3.4, '#FFFFFF', 0.8))
    .join('') +
  glow(250, 400, 210, '#FFF0CF', 0.4) +
  circle(250, 400, 52, '#FFF3D8') +
  skyline('far', HORIZON, 60, 190, '#4A3585', '#FFD9A0', 0.3) +
  tower +
  skyline('near', HORIZON, 24, 92, '#2F2663', '#FFE2A0', 0.42) +
  water() +
  bridge() +
  fill('M0 1500Q560 1420 1125 1500V2436H0Z', '#2E4A4E') +
  fill('M0 1640Q560 1560 1125 1640V2436H0Z', '#263E47') +
  lightString([-30, 120], [1160, 300], 170, 10) +
  drawPerson({
    person: someone('F', 'longWavy', '#5A3426', '#F7D3B6'),
    clothes: { kind: 'knit', color: '#F0B7A4' },
    expression: 'beam',
    turn: { across: 38, down: 4 },
    tilt: 7,
    at: [296, 1408],
    size: 1.02,
    arms: [
      {
        shoulder: [132, 342],
        elbow: [206, 520],
        wrist: [222, 366],
        hand: 'grip',
        held: can('#4FA3E8'),
        bend: 26,
      },
      { shoulder: [-132, 342], elbow: [-196, 560], wrist: [-60, 520], hand: 'rest' },
    ],
  }) +
  drawPerson({
    person: someone('M', 'comma', '#1F1A1E', '#F0C6A2'),
    clothes: { kind: 'overshirt', color: '#54749B' },
    expression: 'laugh',
    turn: { across: -38, down: 4 },
    tilt: -5,
    at: [846, 1372],
    size: 1.02,
    arms: [
      {
        shoulder: [-162, 348],
        elbow: [-236, 540],
        wrist: [-226, 396],
        hand: 'grip',
        held: can('#F2A04E'),
        flipped: true,
        bend: -26,
      },
      { shoulder: [162, 348], elbow: [222, 580], wrist: [70, 540], hand: 'rest', flipped: true },
    ],
  }) +
  picnicTable +
  chicken +
  noodles +
  readable('#140E36');

import { box, fill, line } from '../../../backend/portraits/shapes';
import { fade, form, glow, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { blossoms, bokeh, fallingPetals, lantern, readable } from './setting';

const PINK = ['#B4577F', '#E58BAA', '#FFD3E0'] as const;

const canal =
  fill('M430 1160H690L1125 1900H0Z', '#4A3A86') +
  fill('M500 1160H620L860 1900H260Z', '#7A5AB0', 0.6) +
  [
    [520, 1200, 70],
    [560, 1250, 110],
    [470, 1310, 90],
    [610, 1340, 120],
    [400, 1420, 130],
    [640, 1460, 110],
    [520, 1540, 160],
  ]
    .map(([x = 0, y = 0, width = 0]) => box(x, y, width, 7, '#FFC3D4', 4, 0.6))
    .join('') +
  fill('M0 1180 430 1160 0 1900Z', '#3A2A5F') +
  fill('M1125 1180 690 1160 1125 1900Z', '#3A2A5F');

const bridge =
  fill('M380 1176Q562 1096 745 1176V1196Q562 1122 380 1196Z', '#E2553F') +
  line('M380 1136Q562 1056 745 1136', '#FF8A6A', 9) +
  [420, 490, 562, 634, 705]
    .map((x) => line(`M${x} ${1172 - 38 * (1 - ((x - 562) / 183) ** 2)}v-38`, '#FF8A6A', 7))
    .join('');

const railing =
  box(0, 1640, WIDTH, 20, '#F2A6BC', 8) +
  box(0, 1760, WIDTH, 14, '#D98AA6', 6) +
  Array.from({ length: 13 }, (_, index) => box(20 + index * 92, 1640, 14, 360, '#D98AA6', 5)).join(
    '',
  );

const cup = (color: string) =>
  fill('M-36-70H36L28 58H-28Z', '#FFFFFF') +
  fill('M-34-36H34L30 24H-30Z', color) +
  box(-41, -80, 82, 15, '#F4EADB', 6) +
  line('M10-80 26-128', '#FF7FA8', 8);

const sideBranch =
  line('M-20 640Q180 520 300 330T520 130', '#4A2C4A', 34) +
  line('M180 510Q330 520 420 440', '#4A2C4A', 17) +
  line('M1145 520Q960 450 850 280T640 60', '#4A2C4A', 34) +
  line('M950 430Q830 470 740 430', '#4A2C4A', 15);

/** An evening walk along the canal under lit cherry trees. */
export const blossom = () =>
  form({ from: [-0.5, -0.9], color: '#FFC6D6', shadow: '#2A1048' }) +
  fade(
    [
      [0, '#241C5A'],
      [0.5, '#5A3E94'],
      [0.85, '#B4689F'],
      [1, '#F2A0A8'],
    ],
    0,
    1200,
  ) +
  glow(562, 1140, 520, '#FFD0B8', 0.6) +
  blossoms(
    'far',
    [
      [40, 1060, 150],
      [170, 1090, 110],
      [280, 1110, 84],
      [370, 1130, 56],
      [1090, 1050, 160],
      [960, 1090, 110],
      [850, 1112, 80],
      [762, 1132, 54],
    ],
    ['#7F4680', '#A86496', '#E0A0BE'],
  ) +
  box(0, 1165, WIDTH, 1300, '#3A2A5F') +
  canal +
  bridge +
  blossoms(
    'near',
    [
      [30, 1180, 130],
      [150, 1200, 100],
      [260, 1196, 80],
      [345, 1190, 52],
      [1100, 1180, 130],
      [980, 1200, 100],
      [870, 1196, 76],
      [785, 1190, 50],
    ],
    ['#8F4C84', '#BD7399', '#F0B4CA'],
  ) +
  bokeh('canal', [0, 1150, WIDTH, 1560], 22, ['#FFB3C8', '#FFE0B0', '#E0B8FF'], [10, 26], 0.5) +
  sideBranch +
  blossoms(
    'left',
    [
      [60, 110, 170],
      [240, 60, 150],
      [40, 330, 150],
      [190, 260, 140],
      [340, 220, 110],
      [90, 540, 120],
      [230, 450, 96],
      [410, 110, 110],
      [400, 420, 64],
    ],
    PINK,
  ) +
  blossoms(
    'right',
    [
      [1070, 90, 180],
      [900, 50, 150],
      [1090, 320, 150],
      [930, 250, 130],
      [780, 190, 100],
      [1050, 500, 120],
      [910, 420, 84],
      [700, 60, 100],
      [760, 430, 56],
    ],
    PINK,
  ) +
  lantern(170, 640, 1.05, '#FF8FA8') +
  lantern(960, 600, 1.05, '#FF8FA8') +
  lantern(560, 250, 0.8, '#FF8FA8') +
  railing +
  fallingPetals('sakura', 46, '#FFD3E0') +
  drawPerson({
    person: someone('M', 'comma', '#5F3F2C', '#F3CBAC'),
    clothes: { kind: 'knit', color: '#3E4F86' },
    expression: 'laugh',
    turn: { across: -30, down: 4 },
    tilt: -4,
    at: [590, 1392],
    size: 0.94,
  }) +
  drawPerson({
    person: someone('F', 'longStraight', '#2B2023', '#F9DCC4'),
    clothes: { kind: 'blouse', color: '#FFF6F2' },
    expression: 'laugh',
    turn: { across: 36, down: 2 },
    tilt: 5,
    at: [252, 1452],
    size: 1,
    arms: [
      {
        shoulder: [-132, 342],
        elbow: [-190, 560],
        wrist: [-60, 440],
        hand: 'grip',
        held: cup('#773BEB'),
      },
      { shoulder: [132, 342], elbow: [190, 580], wrist: [30, 600], hand: 'rest', flipped: true },
    ],
  }) +
  drawPerson({
    person: someone('F', 'ponytail', '#7C5539', '#F3CBAC', { partSide: -1 }),
    clothes: { kind: 'cardigan', color: '#F2C77A' },
    expression: 'beam',
    turn: { across: -36, down: -6 },
    tilt: -7,
    at: [892, 1462],
    size: 1,
    arms: [
      {
        shoulder: [132, 342],
        elbow: [186, 570],
        wrist: [60, 500],
        hand: 'grip',
        held: cup('#FF7FA8'),
        flipped: true,
      },
      { shoulder: [-132, 342], elbow: [-190, 540], wrist: [-214, 390], hand: 'open' },
    ],
  }) +
  readable('#1E103C', 0.4);

import { box, circle, fill, group, line, shade } from '../../../backend/portraits/shapes';
import { drawLettering, productNames } from '../../../src/ui/illustrations/lettering';
import { fade, form, glow, WIDTH } from './light';
import { drawPerson, someone } from './people';
import { hangingLamp, readable } from './setting';

const RAIL = 1810;

const canopy =
  fill(`M0 0H${WIDTH}V232L0 330Z`, '#2B1F4C') +
  fill(`M0 330 ${WIDTH} 232V262L0 364Z`, '#493668') +
  [90, 330, 570, 810, 1050]
    .map((x) => line(`M${x} 0 ${x - 40} ${338 - x * 0.087}`, '#3B2C5E', 22))
    .join('') +
  box(1010, 230, 44, 1700, '#3B2C5E') +
  box(1010, 230, 12, 1700, '#5A4685');

const clock = group(
  'translate(828 436)',
  line('M0-190V-84', '#2B1F4C', 12) +
    circle(0, 0, 86, '#2B1F4C') +
    circle(0, 0, 72, '#FFF6E4') +
    [0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330]
      .map((angle) => group(`rotate(${angle})`, line('M0-60V-52', '#2B1F4C', 5)))
      .join('') +
    line('M0 0-24 20', '#2B1F4C', 9) +
    line('M0 0 10-50', '#2B1F4C', 6) +
    circle(0, 0, 7, '#E2553F'),
);

const name = productNames.JP;

const sign = group(
  'translate(96 400)',
  line('M60-90V0M380-90V0', '#2B1F4C', 10) +
    box(0, 0, 440, 150, '#FFFFFF', 10) +
    box(0, 94, 440, 26, '#773BEB') +
    box(196, 94, 48, 26, '#FF9A5C') +
    group(
      `translate(${220 - 210 / 2} 20) scale(${210 / name.grid[0]})`,
      drawLettering(name, '#2B1F4C'),
    ) +
    box(24, 130, 90, 10, '#B9B2CC', 5) +
    box(326, 130, 90, 10, '#B9B2CC', 5),
);

/** A local train with its lights on, waiting behind the people. */
const train = () => {
  const panes = [-130, 130, 700, 960]
    .map(
      (x) =>
        box(x, 1330, 220, 200, '#3A2B5C', 18) +
        box(x + 12, 1342, 196, 176, '#FFE0A3', 10) +
        fill(`M${x + 12} 1518V1440l120-98h76L${x + 90} 1518Z`, '#FFF3D2', 0.7),
    )
    .join('');
  const door = (x: number) =>
    box(x, 1300, 124, 500, '#E8DCC8', 10) +
    box(x + 18, 1326, 88, 210, '#3A2B5C', 12) +
    box(x + 26, 1334, 72, 194, '#FFE0A3', 8);
  return (
    box(-40, 1236, 1240, 34, '#8D7FA8', 12) +
    box(-40, 1256, 1240, 600, '#F7EBD6') +
    box(-40, 1590, 1240, 70, '#773BEB') +
    box(-40, 1672, 1240, 14, '#FF9A5C') +
    panes +
    box(396, 1290, 262, 520, '#C9BBA8', 10) +
    door(400) +
    door(530) +
    box(-40, 1830, 1240, 90, '#2A2048')
  );
};

const mountain =
  fill('M-260 1260Q260 1100 486 716 536 684 590 716 800 1100 1320 1260Z', '#6B4C93') +
  fill(
    'M486 716Q536 684 590 716 622 774 662 834L616 814 584 866 540 806 500 858 460 812 414 834Q456 772 486 716Z',
    '#FFE3DC',
  );

const bag = (color: string) =>
  line('M-112 262Q-70 460 96 560', shade(color, -0.3), 15) +
  box(60, 530, 150, 170, color, 20) +
  box(60, 530, 150, 54, shade(color, -0.14), 20);

const coat = (color: string) =>
  fill('M-92 190Q0 252 92 190 116 232 88 262 0 322-88 262-116 232-92 190Z', color) +
  fill('M-74 258-20 284-34 470-96 458Z', shade(color, -0.1)) +
  line('M-78 226Q0 284 78 226', shade(color, -0.2), 5, 0.6);

/** Meeting at the station by the sea when the evening train has come in. */
export const platform = () =>
  form({ from: [0.8, -0.8], color: '#FFC07A', shadow: '#2E1048' }) +
  fade(
    [
      [0, '#3B2A78'],
      [0.45, '#7C4A98'],
      [0.75, '#D5688B'],
      [1, '#FFB070'],
    ],
    0,
    1270,
  ) +
  glow(900, 1130, 620, '#FFD58A', 0.7) +
  circle(900, 1060, 70, '#FFF0C4') +
  [
    [60, 760, 300],
    [700, 690, 260],
    [760, 790, 320],
    [20, 900, 200],
  ]
    .map(([x = 0, y = 0, width = 0]) => box(x, y, width, 16, '#FFB9A8', 8, 0.45))
    .join('') +
  mountain +
  line('M-10 1140Q560 1200 1135 1110M-10 1106Q560 1160 1135 1080', '#2B1F4C', 4, 0.8) +
  train() +
  canopy +
  sign +
  clock +
  hangingLamp(664, 280, 0.85, '#F4EADB') +
  box(0, RAIL + 90, WIDTH, 540, '#5A4668') +
  box(0, RAIL + 90, WIDTH, 34, '#F2C24F') +
  drawPerson({
    person: someone('F', 'halfUp', '#5F3F2C', '#F9DCC4'),
    clothes: { kind: 'jacket', color: '#D98E73' },
    expression: 'beam',
    turn: { across: 38, down: -2 },
    tilt: 6,
    at: [300, 1410],
    size: 1,
    worn: bag('#773BEB'),
    arms: [
      { shoulder: [-132, 342], elbow: [-190, 570], wrist: [-70, 640], hand: 'rest' },
      { shoulder: [132, 342], elbow: [216, 500], wrist: [230, 262], hand: 'open', flipped: true },
    ],
  }) +
  drawPerson({
    person: someone('M', 'curtain', '#2B2023', '#F0C6A2'),
    clothes: { kind: 'overshirt', color: '#3E5C7E' },
    expression: 'laugh',
    turn: { across: -38, down: 4 },
    tilt: -4,
    at: [826, 1366],
    size: 1.02,
    worn: coat('#F2C24F'),
    arms: [
      { shoulder: [-162, 348], elbow: [-214, 590], wrist: [-70, 640], hand: 'rest' },
      { shoulder: [162, 348], elbow: [236, 520], wrist: [222, 320], hand: 'open', flipped: true },
    ],
  }) +
  readable('#1D1038', 0.42);

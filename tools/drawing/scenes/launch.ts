import { box, circle, fill, group, line } from '../../../backend/portraits/shapes';
import { write } from './lettered';
import { drawPerson, someone } from './people';

/** News of the start in Japan: somebody in Seoul and somebody in Tokyo wave to each other. */
export const launch = () =>
  // Too small for light and shadow, which would only make the file heavy.
  '<filter id="form"><feOffset/></filter>' +
  box(0, 0, 351, 110, '#773BEB') +
  circle(275, 82, 108, '#9A5CF2') +
  circle(275, 82, 78, '#C878E0') +
  circle(275, 78, 50, '#F5A3BE') +
  group(
    'translate(212 24) scale(.34)',
    fill('M-9 150-5-20H5L9 150Z', '#CDB9FB') +
      fill('M-34-20H34L24 12H-24Z', '#EFE8FF') +
      line('M0-24V-70', '#EFE8FF', 6),
  ) +
  group(
    'translate(336 30) scale(.3)',
    line('M-46 220Q-12 90 0-60Q12 90 46 220M-30 120H30M-38 170H38', '#FF8A6A', 11),
  ) +
  fill('M176 110Q214 74 262 92T351 84V110Z', '#4A239C', 0.6) +
  drawPerson({
    person: someone('F', 'longWavy', '#5A3426', '#F7D3B6'),
    clothes: { kind: 'knit', color: '#FFF1E2' },
    expression: 'beam',
    turn: { across: 36, down: 2 },
    tilt: 6,
    at: [246, 56],
    size: 0.17,
    arms: [{ shoulder: [-132, 342], elbow: [-220, 420], wrist: [-224, 210], hand: 'open' }],
  }) +
  drawPerson({
    person: someone('M', 'comma', '#2B2023', '#F0C6A2'),
    clothes: { kind: 'overshirt', color: '#3E5C9E' },
    expression: 'laugh',
    turn: { across: -36, down: 2 },
    tilt: -4,
    at: [304, 52],
    size: 0.17,
  }) +
  group(
    'translate(275 20) scale(.9)',
    fill('M0 9.5-8.6 1A5.4 5.4 0 0 1 0-5.6 5.4 5.4 0 0 1 8.6 1z', '#FFFFFF'),
  ) +
  write('ソルヴァン、', 20, 39, { font: 'PretendardJP', size: 19, color: '#FFFFFF', weight: 800 }) +
  write('日本ではじまる！', 20, 63, {
    font: 'PretendardJP',
    size: 19,
    color: '#FFFFFF',
    weight: 800,
  }) +
  write('開発者ストーリーを読む', 20, 86, { font: 'PretendardJP', size: 12, color: '#E9DDFF' }) +
  line('M154 78l4 4-4 4', '#E9DDFF', 1.8);

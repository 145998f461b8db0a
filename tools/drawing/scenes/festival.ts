import { createRandom } from '../../../backend/portraits/random';
import { box, circle, ellipse, fill, group, line } from '../../../backend/portraits/shapes';
import { fade, form, glow, HEIGHT, WIDTH } from './light';
import { drawPerson, drawYukata, someone } from './people';
import { bokeh, lantern, readable } from './setting';

function firework(x: number, y: number, r: number, color: string, light: string): string {
  const random = createRandom(color + x);
  const rays = Array.from({ length: 26 }, (_, index) => {
    const angle = (index / 26) * Math.PI * 2;
    const reach = r * random.between(0.86, 1);
    const at = (share: number, drop = 0) =>
      `${(x + Math.cos(angle) * reach * share).toFixed(0)} ${(y + Math.sin(angle) * reach * share + drop * r).toFixed(0)}`;
    return (
      line(`M${at(0.34)}Q${at(0.7)} ${at(0.96, 0.06)}`, index % 2 ? color : light, 6, 0.9) +
      `<circle cx="${at(1.04, 0.08).replace(' ', '" cy="')}" r="6" fill="${light}"/>` +
      `<circle cx="${at(0.22).replace(' ', '" cy="')}" r="4" fill="#FFFFFF"/>`
    );
  });
  return glow(x, y, r * 1.5, color, 0.5) + rays.join('');
}

const stall = (x: number, side: 1 | -1, color: string) =>
  group(
    `translate(${x} 1190) scale(${side} 1)`,
    box(30, 100, 420, 800, '#4A2A4E') +
      glow(240, 260, 330, '#FFC46B', 0.75) +
      box(30, 520, 420, 30, '#8F5A44') +
      box(20, -20, 18, 900, '#5B3A3F') +
      [0, 1, 2, 3, 4, 5]
        .map((index) =>
          fill(
            `M${index * 80} 0H${index * 80 + 80}V110Q${index * 80 + 40} 150 ${index * 80} 110Z`,
            index % 2 ? '#FFF3E2' : color,
          ),
        )
        .join(''),
  );

const flowerPattern = (petal: string, heart: string) => (x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    [0, 72, 144, 216, 288]
      .map((angle) => group(`rotate(${angle})`, ellipse(0, -15, 10, 14, petal)))
      .join('') + circle(0, 0, 6, heart),
  );

const waves = (color: string) => (x: number, y: number) =>
  line(`M${x - 26} ${y}q13-20 26 0t26 0M${x - 26} ${y + 18}q13-20 26 0t26 0`, color, 5);

const candyApple =
  line('M0-60V92', '#E9C9A0', 10) +
  circle(0, -104, 54, '#D92F45') +
  circle(-6, -110, 44, '#F0485A') +
  line('M-30-120Q-22-142 2-142', '#FFFFFF', 9, 0.85);

const fan =
  line('M0-60V92', '#C98F5A', 13) +
  group(
    'translate(0 -74)',
    fill('M-84-36C-84-120 84-120 84-36 84 26 30 44 0 44S-84 26-84-36Z', '#FFFFFF') +
      fill('M-76-38C-76-110 76-110 76-38 76 18 28 36 0 36S-76 18-76-38Z', '#773BEB') +
      circle(0, -40, 32, '#FFD34E') +
      line('M-70-8Q-35-30 0-8T70-8', '#CDB9FB', 8),
  );

const hairFlower = (x: number, y: number, color: string) =>
  group(
    `translate(${x} ${y}) scale(1.7)`,
    [0, 60, 120, 180, 240, 300]
      .map((angle) => group(`rotate(${angle})`, ellipse(0, -12, 8, 12, color)))
      .join('') + circle(0, 0, 6, '#FFD34E'),
  );

/** A summer festival: fireworks over the stalls, friends in yukata with sweets and a fan. */
export const festival = () =>
  form({ from: [0.1, -1], color: '#FFC98A', shadow: '#24104A' }) +
  fade(
    [
      [0, '#15123D'],
      [0.45, '#2C2160'],
      [0.62, '#5A2F72'],
      [1, '#5A2F72'],
    ],
    0,
    HEIGHT,
  ) +
  firework(330, 420, 250, '#FF7FA8', '#FFD1DF') +
  firework(820, 300, 200, '#FFC24F', '#FFF0C0') +
  firework(840, 710, 150, '#8FB8FF', '#E0ECFF') +
  bokeh(
    'crowd',
    [0, 1180, WIDTH, 1700],
    44,
    ['#FFB36B', '#FF8F9F', '#FFE2A0', '#C9A8FF'],
    [12, 36],
    0.45,
  ) +
  stall(-40, 1, '#E2553F') +
  stall(WIDTH + 40, -1, '#773BEB') +
  line('M-20 1100Q562 1230 1145 1100', '#3A1F3D', 5) +
  [60, 235, 410, 715, 890, 1065]
    .map((x) => lantern(x, 1104 + 62 * (1 - ((x - 562) / 580) ** 2), 0.9, '#F2603F'))
    .join('') +
  drawPerson({
    person: someone('M', 'crop', '#1E1A1D', '#EDBE9A'),
    clothes: { kind: 'tee', color: '#33456F' },
    outfit: drawYukata(someone('M', 'crop', '#1E1A1D', '#EDBE9A'), {
      color: '#33456F',
      collar: '#E9E3F4',
      sash: '#C9A36B',
      pattern: waves('#6F86B8'),
    }),
    expression: 'laugh',
    turn: { across: 30, down: 6 },
    tilt: 5,
    at: [556, 1388],
    size: 0.94,
  }) +
  drawPerson({
    person: someone('F', 'bun', '#3D2A24', '#F9DCC4'),
    clothes: { kind: 'tee', color: '#F4EFFB' },
    outfit: drawYukata(someone('F', 'bun', '#3D2A24', '#F9DCC4'), {
      color: '#F7F1FB',
      collar: '#FFFFFF',
      sash: '#E2553F',
      pattern: flowerPattern('#8E6BE0', '#FFD34E'),
    }),
    expression: 'beam',
    turn: { across: 34, down: 4 },
    tilt: 5,
    at: [246, 1462],
    size: 0.98,
    hat: hairFlower(-92, -120, '#FF7FA8'),
    arms: [
      {
        shoulder: [-132, 342],
        elbow: [-184, 570],
        wrist: [-110, 440],
        hand: 'grip',
        held: candyApple,
        isWide: true,
      },
      {
        shoulder: [132, 342],
        elbow: [190, 580],
        wrist: [40, 560],
        hand: 'rest',
        flipped: true,
        isWide: true,
      },
    ],
  }) +
  drawPerson({
    person: someone('F', 'bob', '#2B2023', '#F6D2B6'),
    clothes: { kind: 'tee', color: '#E98BA4' },
    outfit: drawYukata(someone('F', 'bob', '#2B2023', '#F6D2B6'), {
      color: '#EFA0B4',
      collar: '#FFF3E8',
      sash: '#773BEB',
      pattern: flowerPattern('#FFF3F6', '#E2553F'),
    }),
    expression: 'laugh',
    turn: { across: -36, down: 4 },
    tilt: -6,
    at: [878, 1456],
    size: 0.98,
    hat: hairFlower(100, -96, '#FFFFFF'),
    arms: [
      {
        shoulder: [132, 342],
        elbow: [190, 560],
        wrist: [100, 430],
        hand: 'grip',
        held: fan,
        flipped: true,
        isWide: true,
      },
      { shoulder: [-132, 342], elbow: [-184, 570], wrist: [-40, 590], hand: 'rest', isWide: true },
    ],
  }) +
  readable('#170D33', 0.34);

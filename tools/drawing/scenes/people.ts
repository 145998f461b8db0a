import {
  drawChosenClothes,
  drawNeck,
  torso,
  type Clothes,
} from '../../../backend/portraits/clothes';
import { drawFace, type Expression } from '../../../backend/portraits/face';
import { drawHair } from '../../../backend/portraits/hair';
import type { HairStyle, Person } from '../../../backend/portraits/person';
import { circle, fill, group, line, path, shade } from '../../../backend/portraits/shapes';
import type { Point } from '../svgPath';
import { turnBody, turnFace, turnHair, type Turn } from './turn';

/** People of the portraits, put into a place together: they turn to each other and use their hands. */

type HandShape = 'grip' | 'open' | 'rest' | 'point';

type Arm = {
  /** Where the upper arm starts; the shoulders lie at about 160 across and 300 down. */
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  hand?: HandShape;
  /** Turns the hand away from the line of the forearm. */
  bend?: number;
  /** The thumb lies on the other side. */
  flipped?: boolean;
  /** How much of the forearm the sleeve covers. */
  sleeve?: number;
  color?: string;
  /** The wide sleeve of a summer kimono, hanging from the forearm. */
  isWide?: boolean;
  /** Reaches towards the viewer: hand and what it holds lie over the sleeve. */
  isForward?: boolean;
  /** What the hand holds, drawn around its palm: under the fingers, over the thumb. */
  held?: string;
};

type Figure = {
  person: Person;
  clothes: Clothes;
  expression: Expression;
  turn: Turn;
  /** Leans the head to a side, in degrees. */
  tilt?: number;
  at: Point;
  size: number;
  lean?: number;
  /** Replaces the clothes of the portraits. */
  outfit?: string;
  behind?: Arm[];
  arms?: Arm[];
  /** Lies over the clothes and under the hair and the arms. */
  worn?: string;
  /** Lies over the head. */
  hat?: string;
};

const HEAD_SIZE = 0.88;

const mix = (from: string, to: string, share: number) =>
  `#${[1, 3, 5]
    .map((start) => {
      const value = (color: string) => parseInt(color.slice(start, start + 2), 16);
      return Math.round(value(from) + (value(to) - value(from)) * share)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;

export const someone = (
  gender: 'M' | 'F',
  hairStyle: HairStyle,
  hair: string,
  skin: string,
  more: Partial<Person> = {},
): Person => ({
  gender,
  hairStyle,
  hair,
  skin,
  lip: gender === 'F' ? '#D0605F' : '#C9816F',
  iris: '#3B2418',
  cheek: gender === 'F' ? 112 : 116,
  jaw: gender === 'F' ? 84 : 98,
  chin: gender === 'F' ? 30 : 42,
  chinY: gender === 'F' ? 150 : 160,
  eyeSize: gender === 'F' ? 1.1 : 0.96,
  eyeGap: 49,
  eyeTilt: 0,
  browWeight: gender === 'F' ? 7 : 11,
  browArch: 7,
  noseLength: 50,
  mouthWidth: gender === 'F' ? 34 : 38,
  glasses: 'none',
  mole: 0,
  freckles: false,
  partSide: 1,
  ...more,
});

/** A limb that narrows from one end to the other. */
function limb([x1, y1]: Point, r1: number, [x2, y2]: Point, r2: number, color: string): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const across = [-(y2 - y1) / length, (x2 - x1) / length] as const;
  const corner = (x: number, y: number, r: number) => [x + across[0] * r, y + across[1] * r];
  return (
    circle(x1, y1, r1, color) +
    circle(x2, y2, r2, color) +
    fill(
      path(
        ...['M', ...corner(x1, y1, r1), 'L', ...corner(x2, y2, r2)],
        ...['L', ...corner(x2, y2, -r2), 'L', ...corner(x1, y1, -r1), 'Z'],
      ),
      color,
    )
  );
}

/** Hands start at the wrist and reach to the right. */
const hands: Record<HandShape, (skin: string, held: string) => string> = {
  grip: (skin, held) => {
    const seam = shade(skin, -0.2);
    return (
      line('M18-14Q34-40 62-42', skin, 21) +
      held +
      fill('M-12-23C8-36 44-38 52-30V30C40 40 8 36-12 23Z', skin) +
      [-25, -8, 9, 25].map((y) => line(`M44 ${y}H${y === 25 ? 68 : 76}`, skin, 18)).join('') +
      [-16.5, 0.5, 17].map((y) => line(`M54 ${y}H80`, seam, 2.6, 0.7)).join('')
    );
  },
  open: (skin, held) =>
    held +
    fill('M-12-23C6-34 44-38 58-33V33C44 38 6 34-12 23Z', skin) +
    line('M16 24Q34 50 56 56', skin, 20) +
    line('M50-25 98-42M54-9 112-14M54 8 110 14M50 24 96 38', skin, 19),
  rest: (skin, held) =>
    held +
    fill(
      'M-12-23C10-34 40-36 66-30 92-26 112-14 112 0 110 16 84 30 56 32 30 34 8 32-12 23Z',
      skin,
    ) +
    line('M64-10Q88-10 106-4M64 8Q86 10 102 10', shade(skin, -0.2), 2.6, 0.7) +
    line('M14-22Q32-38 56-34', skin, 18),
  point: (skin, held) =>
    held +
    fill('M-12-23C8-36 44-38 60-30V28C44 38 8 34-12 23Z', skin) +
    line('M52-22H112', skin, 18) +
    line('M56-4H70M54 12H66', skin, 20) +
    line('M52-12H78M54 4H76', shade(skin, -0.2), 2.6, 0.7),
};

const wideSleeve = (elbow: Point, cuff: Point, r: number, color: string) => {
  const low = Math.max(elbow[1], cuff[1]) + 120;
  const lean = Math.sign(cuff[0] - elbow[0]) * 14;
  return fill(
    path(
      ...['M', ...elbow, 'L', cuff[0], cuff[1] - r, 'L', cuff[0] + lean, cuff[1] + r],
      ...['Q', cuff[0] + lean * 2, low - 20, cuff[0] - lean, low],
      ...['Q', (elbow[0] + cuff[0]) / 2, low + 24, elbow[0], low - 30, 'Z'],
    ),
    shade(color, -0.1),
  );
};

function drawArm(arm: Arm, figure: Figure): string {
  const { person, clothes } = figure;
  const isWoman = person.gender === 'F';
  const [r1, r2, r3] = isWoman ? [46, 38, 30] : [56, 46, 36];
  const { shoulder, elbow, wrist, sleeve = 0.86, color = clothes.color } = arm;
  const along = (from: Point, to: Point, share: number): Point => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share,
  ];
  const cuff = along(elbow, wrist, sleeve);
  const angle =
    (Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) * 180) / Math.PI + (arm.bend ?? 0);
  const size = isWoman ? 1.02 : 1.2;
  const flip = arm.flipped ? -1 : 1;
  // What is held stays upright however the hand lies.
  const held = group(
    `translate(52 0) scale(${1 / size} ${flip / size}) rotate(${-angle})`,
    arm.held ?? '',
  );
  const hand = arm.hand
    ? group(
        `translate(${wrist[0]} ${wrist[1]}) rotate(${angle}) scale(${size} ${flip * size})`,
        hands[arm.hand](person.skin, held),
      )
    : '';
  const seam = shade(color, -0.24);
  /** The edge of a limb where it lies before the body. */
  const edge = (
    from: Point,
    rFrom: number,
    to: Point,
    rTo: number,
    side: number,
    start: number,
  ) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const across = [(-(to[1] - from[1]) / length) * side, ((to[0] - from[0]) / length) * side];
    const at = (share: number) => {
      const [x, y] = along(from, to, share);
      const r = rFrom + (rTo - rFrom) * share;
      return [x + (across[0] ?? 0) * r, y + (across[1] ?? 0) * r];
    };
    return line(path('M', ...at(start), 'L', ...at(1)), seam, 5, 0.75);
  };
  // The side of the upper arm that faces the middle of the body.
  const inner = Math.sign(shoulder[0]) * (elbow[1] > shoulder[1] ? 1 : -1);
  return (
    limb(elbow, r2 * 0.78, wrist, isWoman ? 23 : 29, person.skin) +
    (arm.isForward ? '' : hand) +
    (arm.isWide ? wideSleeve(elbow, cuff, r3, color) : '') +
    limb(shoulder, r1, elbow, r2, color) +
    edge(shoulder, r1, elbow, r2, inner, 0.28) +
    (sleeve > 0
      ? limb(elbow, r2, cuff, r2 + (r3 - r2) * sleeve, color) +
        [1, -1]
          .map((side) =>
            edge(elbow, r2, cuff, r2 + (r3 - r2) * sleeve, side, side === inner ? 0.3 : 0),
          )
          .join('')
      : '') +
    (arm.isForward ? hand : '')
  );
}

export function drawPerson(figure: Figure): string {
  const { person, clothes, expression, turn, tilt = 0, at, size, lean = 0 } = figure;
  const hair = drawHair(person);
  const head = (layer: string) =>
    group(`rotate(${tilt} 0 190) translate(0 194) scale(${HEAD_SIZE}) translate(0 -170)`, layer);
  const face = drawFace(person, { expression, turn: 0 });
  const arms = (list: Arm[] = []) => list.map((arm) => drawArm(arm, figure)).join('');
  // In evening light a shadow on the skin is warm, not grey.
  const neck = drawNeck(person.gender, person.skin).replaceAll(
    shade(person.skin, -0.17),
    mix(person.skin, '#A8476B', 0.3),
  );
  const outfit = figure.outfit ?? drawChosenClothes(person.gender, person.skin, clothes);
  return `<g filter="url(#form)">${group(
    `translate(${at[0]} ${at[1]}) scale(${size}) rotate(${lean} 0 700)`,
    head(turnHair(hair.back, turn)) +
      arms(figure.behind) +
      neck +
      turnBody(outfit, turn.across) +
      (figure.worn ?? '') +
      `<g filter="url(#form)">${head(
        turnFace(face, turn) +
          turnHair(hair.front, turn) +
          turnHair(hair.over, turn) +
          (figure.hat ?? ''),
      )}</g>` +
      arms(figure.arms),
  )}</g>`;
}

type Yukata = {
  color: string;
  collar: string;
  sash: string;
  pattern: (x: number, y: number) => string;
};

/** A summer kimono, the left side laid over the right. */
export function drawYukata({ gender, skin }: Person, { color, collar, sash, pattern }: Yukata) {
  const isWoman = gender === 'F';
  const half = isWoman ? 186 : 222;
  const neck = isWoman ? 44 : 54;
  const spots = [
    [112, 336],
    [-92, 420],
    [96, 428],
    [30, 400],
    [-126, 660],
    [-40, 690],
    [60, 660],
    [134, 700],
  ];
  return (
    fill(torso(half, neck + 14, 300), color) +
    spots.map(([x = 0, y = 0]) => pattern(x, y)).join('') +
    fill(
      path('M', -neck - 6, 204, 'L', 8, 352, 'L', neck + 6, 204, 'Q', 0, 250, -neck - 6, 204, 'Z'),
      skin,
    ) +
    line(path('M', -neck - 4, 226, 'Q', -26, 304, 40, 376), collar, 28) +
    line(path('M', neck + 4, 226, 'Q', 26, 320, -86, 500), shade(collar, -0.05), 30) +
    fill(path('M', -half, 500, 'H', half, 'V', isWoman ? 624 : 574, 'H', -half, 'Z'), sash) +
    line(path('M', -half, isWoman ? 562 : 538, 'H', half), shade(sash, 0.35), isWoman ? 12 : 6)
  );
}

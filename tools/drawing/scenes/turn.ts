import { readDrawing, type DrawnShape, type Point } from '../svgPath';

/** How far the middle of a face is carried to the side and up or down. */
export type Turn = { across: number; down?: number };

const REACH = 136;
const CROWN = -205;
const BROW = -70;

const smooth = (from: number, to: number, value: number) => {
  const share = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/**
 * Turns a head that is drawn from the front: what lies in its middle is nearest to the eye and
 * wanders most, its outer line stays where it is.
 */
const turned =
  ({ across, down = 0 }: Turn) =>
  ([x, y]: Point): Point => {
    const depth = Math.max(0, 1 - (x / REACH) ** 2) * smooth(CROWN, BROW, y);
    // The nose stands out of the face and runs ahead of it.
    const nose = Math.exp(-((x / 20) ** 2) - ((y - 36) / 26) ** 2) * 0.3;
    return [x + across * (depth + nose), y + down * depth * (1 - smooth(90, 170, y))];
  };

const number = (value: number) => String(Math.round(value * 10) / 10);
const pair = ([x, y]: Point) => `${number(x)} ${number(y)}`;

function outline({ curves }: DrawnShape, move: (point: Point) => Point): string {
  return curves
    .map(({ closed, points }) => {
      const [first] = points;
      if (!first) return '';
      const steps = points.slice(1).map((point, index) => {
        const before = points[index] ?? first;
        return `C${pair(move(before.leave))} ${pair(move(point.enter))} ${pair(move(point.at))}`;
      });
      return `M${pair(move(first.at))}${steps.join('')}${closed ? 'Z' : ''}`;
    })
    .join('');
}

const write = (shape: DrawnShape, move: (point: Point) => Point) => {
  const paint = shape.stroke
    ? `fill="none" stroke="${shape.stroke}" stroke-width="${number(shape.strokeWidth)}" stroke-linecap="round" stroke-linejoin="round"`
    : `fill="${shape.fill ?? 'none'}"`;
  const opacity = shape.opacity < 1 ? ` opacity="${shape.opacity}"` : '';
  return `<path d="${outline(shape, move)}" ${paint}${opacity}/>`;
};

export function turnHair(svg: string, turn: Turn): string {
  const move = turned(turn);
  return readDrawing(svg)
    .map((shape) => write(shape, move))
    .join('');
}

/** As hair, but the ear on the far side goes out of sight. */
export function turnFace(svg: string, turn: Turn): string {
  const move = turned(turn);
  const side = Math.sign(turn.across);
  const isFarEar = ({ curves }: DrawnShape) =>
    curves.every(({ points }) => points.every(({ at }) => side * at[0] > 95));
  return readDrawing(svg)
    .filter((shape) => !isFarEar(shape))
    .map((shape) => write(shape, move))
    .join('');
}

/**
 * Turns a body along with its head and draws its sides in, so that arms can hang beside it; its
 * lower end goes out of the picture.
 */
export function turnBody(svg: string, across: number): string {
  const move = ([x, y]: Point): Point => [
    x * (1 - 0.25 * smooth(296, 430, y)) + across * 0.7 * Math.max(0, 1 - (x / 200) ** 2),
    y > 740 ? y + 500 : y,
  ];
  return readDrawing(svg)
    .map((shape) => write(shape, move))
    .join('');
}

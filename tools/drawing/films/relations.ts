import {
  bolt,
  dot,
  heart,
  place,
  shape,
  sparkle,
  stroke,
} from '../../../src/ui/illustrations/parts';
import { paint } from '../../../src/ui/illustrations/palette';
import { film, group, moving, still, type Keyframe, type Layer } from '../lottie';
import { readDrawing } from '../svgPath';
import { hers, his, openHand } from './hand';

/** Small marks beside a line about how two people stand; they are shown at a quarter of their size. */

const SIDE = 80;
const draw = (svg: string) => readDrawing(svg).map((part) => group(part));

const animate = (name: string, layers: Layer[], frames = 60) =>
  film({ name, width: SIDE, height: SIDE, frames, layers });

const pop = (start: number, size = 100, length = 16): Keyframe[] => [
  [start, [0, 0, 100], 'spring'],
  [start + length, [size, size, 100]],
];

/** Grows out of its own middle. */
const popping = (name: string, svg: string, x: number, y: number, start: number): Layer => ({
  name,
  from: start,
  shapes: draw(svg),
  motion: { position: still([x, y, 0]), scale: moving(pop(start)) },
});

/** Flies from the middle to its place and is gone at the end. */
const flying = (
  name: string,
  svg: string,
  to: readonly [number, number],
  start: number,
  from: readonly [number, number] = [40, 42],
): Layer => ({
  name,
  from: start,
  shapes: draw(svg),
  motion: {
    position: moving([
      [start, [from[0], from[1], 0], 'out'],
      [start + 22, [to[0], to[1], 0]],
    ]),
    scale: moving(pop(start, 100, 14)),
    opacity: moving([
      [start + 16, 100, 'smooth'],
      [start + 28, 0],
    ]),
  },
});

export const addFriend = () =>
  animate('add friend', [
    popping(
      'plus',
      dot(0, 0, 14, paint.pink) + stroke('M0-6.5V6.5M-6.5 0H6.5', '#FFFFFF', 5),
      62,
      56,
      20,
    ),
    {
      name: 'person',
      shapes: draw(
        dot(34, 25, 15, paint.purple) +
          shape('M6 70C6 51 18 44 34 44S62 51 62 70Q62 74 58 74H10Q6 74 6 70Z', paint.purple),
      ),
      motion: {
        anchor: still([34, 74, 0]),
        position: still([34, 74, 0]),
        scale: moving([
          [0, [60, 60, 100], 'spring'],
          [18, [100, 100, 100], 'smooth'],
          [24, [104, 92, 100], 'smooth'],
          [34, [100, 100, 100]],
        ]),
      },
    },
    flying('heart', heart(0, 0, 0.9, paint.pink), [70, 18], 26, [60, 44]),
  ]);

export const congrats = () => {
  const confetti = [
    [62, 10, paint.pink],
    [40, 8, paint.sun],
    [72, 30, paint.mint],
    [54, 24, paint.sky],
    [70, 50, paint.sun],
    [28, 18, paint.lightPurple],
  ] as const;
  return animate('congrats', [
    ...confetti.map(([x, y, color], index) => ({
      ...flying(
        `confetti ${index + 1}`,
        index % 2 ? dot(0, 0, 4.6, color) : shape('M-6-3H6V3H-6Z', color),
        [x, y],
        10 + index * 2,
        [38, 44],
      ),
      motion: {
        position: moving([
          [10 + index * 2, [38, 44, 0], 'out'],
          [30 + index * 2, [x, y, 0], 'smooth'],
          [60, [x + 1, y + 5, 0]],
        ]),
        scale: moving(pop(10 + index * 2)),
        rotation: moving([
          [10 + index * 2, -80, 'out'],
          [60, 60 + index * 30],
        ]),
      },
    })),
    {
      name: 'popper',
      shapes: draw(
        shape('M28 30 52 54 14 71Q6 74 9 66Z', paint.purple) +
          stroke('M22 44 38 60M16 58 24 66', paint.lilac, 5) +
          place(
            40,
            42,
            1,
            '<g transform="rotate(45)"><ellipse cx="0" cy="0" rx="17" ry="6.5" fill="#5D2EB7"/></g>',
          ),
      ),
      motion: {
        anchor: still([12, 70, 0]),
        position: still([12, 70, 0]),
        rotation: moving([
          [0, -14, 'smooth'],
          [8, 6, 'out'],
          [14, -8, 'smooth'],
          [26, 0],
        ]),
        scale: moving([
          [0, [80, 80, 100], 'smooth'],
          [8, [90, 84, 100], 'out'],
          [14, [108, 108, 100], 'smooth'],
          [26, [100, 100, 100]],
        ]),
      },
    },
  ]);
};

export const highFiveMark = () => {
  const swing = (side: 1 | -1) => ({
    anchor: still([40, 80, 0]),
    position: moving([
      [0, [40 + side * 7, 82, 0], 'smooth'],
      [10, [40 + side * 9, 84, 0], 'in'],
      [20, [40, 80, 0]],
    ]),
    rotation: moving([
      [0, side * 13, 'smooth'],
      [10, side * 19, 'in'],
      [20, 0, 'out'],
      [27, side * 5, 'smooth'],
      [38, 0],
    ]),
  });
  return animate(
    'high five',
    [
      {
        name: 'rays',
        from: 20,
        shapes: draw(stroke('M40 10V3M20 15 15 9M60 15 65 9', paint.sun, 5)),
        motion: {
          anchor: still([40, 40, 0]),
          position: still([40, 40, 0]),
          scale: moving([
            [20, [60, 60, 100], 'out'],
            [34, [100, 100, 100]],
          ]),
        },
      },
      {
        name: 'hers',
        motion: swing(-1),
        shapes: draw(place(31, 50, 0.36, `<g transform="scale(-1 1)">${openHand(hers)}</g>`, 9)),
      },
      {
        name: 'his',
        motion: swing(1),
        shapes: draw(place(49, 50, 0.36, openHand(his), -9)),
      },
    ],
    65.4,
  );
};

const thumb =
  'M7.2 10.6 11 3.5c1.5 0 2.7 1.2 2.7 2.7v3h4.8a2 2 0 0 1 2 2.3l-1 6.6a2 2 0 0 1-2 1.7H7.2zM2.2 10.6H5.4V19.8H2.2Z';

export const ratingUp = () =>
  animate('rating up', [
    flying('heart', heart(0, 0, 1, paint.pink), [66, 14], 20, [52, 34]),
    flying('small heart', heart(0, 0, 0.7, paint.lightPurple), [16, 16], 24, [34, 34]),
    {
      name: 'thumb',
      shapes: draw(place(3, 4, 3.1, shape(thumb, paint.purple))),
      motion: {
        anchor: still([14, 62, 0]),
        position: moving([
          [0, [14, 66, 0], 'smooth'],
          [10, [14, 68, 0], 'out'],
          [20, [14, 57, 0], 'smooth'],
          [32, [14, 62, 0]],
        ]),
        rotation: moving([
          [0, 0, 'smooth'],
          [10, 18, 'out'],
          [20, -16, 'smooth'],
          [32, 4, 'smooth'],
          [42, 0],
        ]),
      },
    },
  ]);

export const spark = () =>
  animate('spark', [
    flying('left glint', sparkle(0, 0, 0.9), [13, 26], 14),
    flying('right glint', sparkle(0, 0, 1.1), [67, 52], 17),
    {
      name: 'bolt',
      shapes: draw(bolt(41, 40, 3.7, paint.purple, 8)),
      motion: {
        anchor: still([40, 40, 0]),
        position: moving([
          [0, [52, -30, 0], 'in'],
          [10, [40, 42, 0], 'out'],
          [18, [40, 40, 0]],
        ]),
        scale: moving([
          [0, [80, 120, 100], 'smooth'],
          [10, [118, 86, 100], 'spring'],
          [26, [100, 100, 100], 'smooth'],
          [36, [110, 110, 100], 'smooth'],
          [46, [100, 100, 100]],
        ]),
      },
    },
    {
      name: 'flash',
      from: 10,
      shapes: draw(dot(0, 0, 38, paint.sun)),
      motion: {
        position: still([40, 40, 0]),
        scale: moving([
          [10, [20, 20, 100], 'out'],
          [30, [100, 100, 100]],
        ]),
        opacity: moving([
          [10, 90, 'smooth'],
          [32, 0],
        ]),
      },
    },
  ]);

const star = `<path d="M0-9 2.7-3.5 8.8-2.7 4.4 1.6 5.4 7.6 0 4.8-5.4 7.6-4.4 1.6-8.8-2.7-2.7-3.5Z" fill="${paint.sun}" />`;
const starEdge = stroke(
  'M0-9 2.7-3.5 8.8-2.7 4.4 1.6 5.4 7.6 0 4.8-5.4 7.6-4.4 1.6-8.8-2.7-2.7-3.5Z',
  paint.sun,
  2.6,
);

export const starMark = () =>
  animate('star', [
    flying('first glint', sparkle(0, 0, 0.8, paint.pink), [12, 18], 18),
    flying('second glint', sparkle(0, 0, 1, paint.lightPurple), [70, 20], 21),
    flying('third glint', sparkle(0, 0, 0.7, paint.sun), [68, 66], 24),
    {
      name: 'star',
      shapes: draw(place(0, 1, 3.2, star + starEdge)),
      motion: {
        position: still([40, 42, 0]),
        scale: moving([
          [0, [20, 20, 100], 'spring'],
          [22, [100, 100, 100], 'smooth'],
          [34, [112, 112, 100], 'smooth'],
          [46, [100, 100, 100]],
        ]),
        rotation: moving([
          [0, -160, 'out'],
          [26, 0],
        ]),
      },
    },
  ]);

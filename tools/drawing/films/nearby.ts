import { dot, oval, place, shape, stroke } from '../../../src/ui/illustrations/parts';
import { paint } from '../../../src/ui/illustrations/palette';
import { film, group, moving, still, type Keyframe, type Layer } from '../lottie';
import { readDrawing, type DrawnShape } from '../svgPath';

const draw = (svg: string) => readDrawing(svg).map((part) => group(part));

function only(svg: string): DrawnShape {
  const [first] = readDrawing(svg);
  if (!first) throw new Error('Nothing drawn');
  return first;
}

/** Three dots that light up one after the other. */
export function dotLoading() {
  const frames = [0, 18, 36, 54, 72] as const;
  return film({
    name: 'dot loading',
    version: '5.7.0',
    width: 48,
    height: 48,
    frames: 72.24,
    layers: [0, 1, 2].map((order): Layer => {
      const x = 14 + order * 10;
      const atPeak = <Value>(rest: Value, peak: Value) =>
        frames.map((frame, index) => [frame, index === order + 1 ? peak : rest] as const);
      const small = only(dot(x, 24, 3, paint.purple));
      const large = only(dot(x, 24, 4.1, paint.purple));
      return {
        name: `dot ${order + 1}`,
        motion: { anchor: moving(atPeak([0, 0, 0], [0, 1.4, 0])) },
        shapes: [group(small, { forms: atPeak(small, large), opacity: moving(atPeak(28, 100)) })],
      };
    }),
  });
}

/** The map's pin crouches, leaps and lands; its tip stands 3 above the lower edge. */
export function pinLoading() {
  const needle = (bend: number, top: number) =>
    only(
      shape(
        `M13.5 ${top}H16.5V63.5Q16.5 65 15 65T13.5 63.5Q${13.5 - bend} ${(top + 65) / 2} 13.5 ${top}Z`,
        paint.deepPurple,
      ),
    );
  const crouch = (x: number, rest: number, low: number, high: number): Keyframe[] => [
    [18, [x, rest, 0], 'out'],
    [21, [x, low, 0], 'smooth'],
    [27, [x, high, 0], 'smooth'],
    [42, [x, rest, 0]],
  ];
  const shadow = (reach: number) => only(oval(15, 65, reach, reach * 0.28, '#000000'));
  return film({
    name: 'pin loading',
    version: '5.7.0',
    width: 30,
    height: 68,
    frames: 57.18,
    assets: [
      {
        id: 'pin',
        layers: [
          {
            name: 'head',
            shapes: draw(dot(15, 36, 5, '#FCFCFC')),
            motion: { position: moving(crouch(0, 0, 5, -1)) },
          },
          {
            name: 'body',
            shapes: draw(dot(15, 36, 12.5, paint.deepPurple)),
            motion: {
              anchor: still([15, 48.5, 0]),
              position: moving(crouch(15, 48.5, 53, 48)),
              scale: moving([
                [18, [100, 100, 100], 'out'],
                [21, [108, 88, 100], 'smooth'],
                [27, [95, 104, 100], 'smooth'],
                [42, [106, 93, 100], 'out'],
                [57, [100, 100, 100]],
              ]),
            },
          },
          { name: 'needle', shapes: [group(needle(0, 44))] },
        ],
      },
    ],
    layers: [
      {
        name: 'pin',
        group: 'pin',
        motion: {
          position: moving([
            [18, [0, 0, 0], 'smooth'],
            [21, [0, 0, 0], 'out'],
            [27, [0, -20.5, 0], 'in'],
            [42, [0, 0, 0]],
          ]),
        },
      },
      {
        name: 'shadow',
        shapes: [
          group(shadow(7), {
            forms: [
              [0, shadow(7)],
              [21, shadow(8), 'out'],
              [27, shadow(3.4), 'in'],
              [42, shadow(7)],
            ],
          }),
        ],
        motion: {
          opacity: moving([
            [0, 24],
            [21, 28, 'out'],
            [27, 9, 'in'],
            [42, 24],
          ]),
        },
      },
    ],
  });
}

/** Discs that spread one after the other and fade. */
export function waveLoading() {
  const SIDE = 268;
  const starts = [0, 24, 48, 71];
  return film({
    name: 'wave loading',
    version: '5.9.6',
    width: SIDE,
    height: SIDE,
    frames: 119,
    rate: 30,
    assets: [
      {
        id: 'waves',
        layers: [{ name: 'discs', group: 'discs', parent: 'middle' }, { name: 'middle' }],
      },
      {
        id: 'discs',
        layers: [
          { name: 'middle', motion: { position: still([SIDE / 2, SIDE / 2, 0]) } },
          { name: 'size', parent: 'middle' },
          ...starts.flatMap((start, index): Layer[] => [
            {
              name: `spread ${index + 1}`,
              parent: 'size',
              motion: {
                scale: moving([
                  [start, [0, 0, 100], 'out'],
                  [start + 48, [100, 100, 100]],
                ]),
              },
            },
            {
              name: `disc ${index + 1}`,
              parent: `spread ${index + 1}`,
              from: start,
              until: start + 48,
              shapes: draw(dot(0, 0, SIDE / 2, paint.purple)),
              motion: {
                opacity: moving([
                  [start, 0, 'out'],
                  [start + 12, 24, 'smooth'],
                  [start + 48, 0],
                ]),
              },
            },
          ]),
        ],
      },
    ],
    layers: [{ name: 'waves', group: 'waves' }],
  });
}

export const HAND_PICTURE = { width: 936, height: 1111 };

/** A hand that swipes down to the left and up to the right, with marks that point the way. */
export function fingerSwipe(picture: Buffer) {
  const { width, height } = HAND_PICTURE;
  const size = 78 / height;
  const rest = [100, 66, 0] as const;
  const mark = (
    name: string,
    start: number,
    at: readonly [number, number],
    drift: readonly [number, number],
    d: string,
  ): Layer[] => [
    {
      name,
      parent: 'scene',
      motion: {
        position: moving([
          [start, [at[0], at[1], 0], 'out'],
          [start + 50, [at[0] + drift[0], at[1] + drift[1], 0]],
        ]),
      },
    },
    {
      name: `${name} line`,
      parent: name,
      shapes: draw(stroke(d, '#FFFFFF', 3.6)),
      motion: {
        opacity: moving([
          [start, 0, 'smooth'],
          [start + 16, 100, 'smooth'],
          [start + 38, 100, 'smooth'],
          [start + 58, 0],
        ]),
      },
    },
  ];
  return film({
    name: 'finger swipe',
    version: '5.9.6',
    width: 200,
    height: 120,
    frames: 236.204,
    assets: [
      { id: 'picture', width, height, data: `data:image/png;base64,${picture.toString('base64')}` },
      {
        id: 'swipe',
        layers: [
          { name: 'scene' },
          {
            name: 'hand',
            parent: 'scene',
            motion: {
              position: moving([
                [10, rest],
                [62, [66, 84, 0]],
                [112, rest],
                [128, rest],
                [178, [134, 50, 0]],
                [228, rest],
              ]),
              rotation: moving([
                [10, 0],
                [62, -16],
                [112, 0],
                [128, 0],
                [178, 14],
                [228, 0],
              ]),
            },
          },
          {
            name: 'mask',
            parent: 'hand',
            isMask: true,
            shapes: draw(shape('M-40-50H40V50H-40Z', '#FFFFFF')),
          },
          {
            name: 'hand picture',
            parent: 'hand',
            picture: 'picture',
            isMasked: true,
            motion: {
              anchor: still([width / 2, height / 2, 0]),
              scale: still([size * 100, size * 100, 100]),
            },
          },
          ...mark('down', 22, [44, 44], [-18, 12], 'M14-8-12 8M-12 8l1-11M-12 8l10 3'),
          ...mark('up', 138, [156, 74], [18, -12], 'M-14 8 12-8M12-8l-1 11M12-8l-10-3'),
        ],
      },
    ],
    layers: [{ name: 'swipe', group: 'swipe' }],
  });
}

/** Drawn on the ground of `HAND_PICTURE`. */
export const handPicture = (hand: string) => place(468, 520, 4.7, hand);

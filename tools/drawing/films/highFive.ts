import { place, shape, stroke } from '../../../src/ui/illustrations/parts';
import { paint } from '../../../src/ui/illustrations/palette';
import { film, group, moving, still, type Motion } from '../lottie';
import { readDrawing } from '../svgPath';
import { hers, his, openHand } from './hand';

const SIDE = 375;
const CENTRE = SIDE / 2;
const MEETING = 9.6;
const END = 18.6;

const draw = (svg: string) => readDrawing(svg).map((part) => group(part));

const leftHand = place(
  CENTRE - 30,
  214,
  1.28,
  `<g transform="scale(-1 1)">${openHand(hers)}</g>`,
  9,
);
const rightHand = place(CENTRE + 30, 210, 1.28, openHand(his), -9);

/** Swings up from below the picture's edge and strikes. */
const swing = (side: 1 | -1): Motion => ({
  anchor: still([CENTRE, SIDE, 0]),
  position: moving([
    [0, [CENTRE + side * 66, SIDE + 20, 0], 'smooth'],
    [3, [CENTRE + side * 76, SIDE + 24, 0], 'in'],
    [MEETING, [CENTRE, SIDE, 0]],
  ]),
  rotation: moving([
    [0, side * 12, 'smooth'],
    [3, side * 17, 'in'],
    [MEETING, 0],
  ]),
});

const rays = (
  inner: number,
  outer: number,
  offset: number,
  count: number,
  width: number,
  color: string,
) =>
  Array.from({ length: count }, (_, index) => {
    const angle = -Math.PI + ((index + offset) / (count - 1 + 2 * offset)) * Math.PI;
    const at = (r: number) =>
      `${(CENTRE + Math.cos(angle) * r).toFixed(1)} ${(176 + Math.sin(angle) * r).toFixed(1)}`;
    return stroke(`M${at(inner)}L${at(outer)}`, color, width);
  }).join('');

const star = (x: number, y: number, size: number, color: string) =>
  place(x, y, size, shape('M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10Z', color));

/** Two hands meet; the picture stands on the moment of the clap. */
export const highFive = () =>
  film({
    name: 'high five',
    version: '5.9.6',
    width: SIDE,
    height: SIDE,
    frames: 17.6,
    assets: [
      { id: 'left', layers: [{ name: 'hand', shapes: draw(leftHand) }] },
      { id: 'right', layers: [{ name: 'hand', shapes: draw(rightHand) }] },
      { id: 'joined', layers: [{ name: 'hands', shapes: draw(rightHand + leftHand) }] },
    ],
    layers: [
      {
        name: 'clap',
        motion: {
          anchor: still([CENTRE, 230, 0]),
          position: still([CENTRE, 230, 0]),
          scale: moving([
            [MEETING, [108, 94, 100], 'spring'],
            [END, [100, 100, 100]],
          ]),
        },
      },
      { name: 'from the left', motion: swing(-1) },
      { name: 'from the right', motion: swing(1) },
      { name: 'joined hands', parent: 'clap', group: 'joined', from: MEETING },
      { name: 'left hand', parent: 'from the left', group: 'left', until: MEETING },
      { name: 'right hand', parent: 'from the right', group: 'right', until: MEETING },
      {
        name: 'burst',
        from: MEETING,
        shapes: draw(
          rays(136, 168, 0.5, 7, 9, paint.sun) +
            star(43, 108, 1.7, '#FFFFFF') +
            star(332, 106, 2, paint.lilac) +
            star(52, 214, 1.2, paint.pink) +
            star(330, 196, 1.4, paint.sun),
        ),
        motion: {
          anchor: still([CENTRE, 176, 0]),
          position: still([CENTRE, 176, 0]),
          scale: moving([
            [MEETING, [46, 46, 100], 'out'],
            [END, [104, 104, 100]],
          ]),
          opacity: moving([
            [MEETING, 40, 'out'],
            [END, 100],
          ]),
        },
      },
    ],
  });

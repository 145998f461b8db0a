/*
 * Wraps SVG elements in small functions that return text, and composes them into the objects and
 * the half-length mascot used by the other drawings. Most composed objects are drawn around their
 * own origin and handed to `place`, which turns the content first, then scales it and last moves
 * it, so x and y say where that origin lands. Text that comes later in a string is painted on top.
 * `figure` takes its head from `mascotHead` and adds body, tail and arms in the same coordinates.
 */
import { mascotHead, type MascotMood } from './mascotArt';
import { paint, palettes, type Tone } from './palette';

/** Building blocks that the illustrations share, as SVG text. */

export const place = (x: number, y: number, scale: number, content: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale})${turn ? ` rotate(${turn})` : ''}">${content}</g>`;

/**
 * The opacity attribute is left out at 1 and written for smaller values, 0 included; the next
 * helpers do the same.
 */
export const shape = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * Round caps add half the width beyond both ends, which matters when lines have to meet an edge.
 */
export const stroke = (d: string, color: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const dot = (x: number, y: number, r: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * A radius of half the height gives a pill, and 0 gives square corners.
 */
export const card = (x: number, y: number, w: number, h: number, r: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;

/**
 * A flat shadow, nine times as wide as high: width 176 gives radii 88 and about 9.8. The grey tone
 * uses a solid light grey instead of faint ink.
 */
export const ground = (x: number, y: number, width: number, tone: Tone = 'color') =>
  oval(
    x,
    y,
    width / 2,
    width / 18,
    tone === 'grey' ? '#DEDEE3' : paint.ink,
    tone === 'grey' ? 1 : 0.1,
  );

/** Drawn around its own middle, about 20 wide. */
export const heart = (x: number, y: number, scale: number, fill: string = paint.pink, turn = 0) =>
  place(x, y, scale, shape('M0 9.5-8.6 1A5.4 5.4 0 0 1 0-5.6 5.4 5.4 0 0 1 8.6 1z', fill), turn);

export const sparkle = (x: number, y: number, scale: number, fill: string = paint.sun) =>
  place(x, y, scale, shape('M0-10C1-3 3-1 10 0 3 1 1 3 0 10-1 3-3 1-10 0-3-1-1-3 0-10Z', fill));

/**
 * The outline in the fill's colour rounds the corners and adds 1 on each side, before scaling.
 */
export const bolt = (x: number, y: number, scale: number, fill: string = paint.sun, turn = 0) =>
  place(
    x,
    y,
    scale,
    `<path d="M1.5-9-6 1h5l-1 8L6-2H1z" fill="${fill}" stroke="${fill}" stroke-width="2" stroke-linejoin="round"/>`,
    turn,
  );

/** The currency: a scalloped biscuit with a heart pressed into it, 40 wide. */
export const biscuit = (x: number, y: number, scale = 1, turn = 0) =>
  place(
    x,
    y,
    scale,
    shape(
      'M-6.3-19.1a7 7 0 0 1 12.6 0 7 7 0 0 1 10 7.3 7 7 0 0 1 3.8 11.8 7 7 0 0 1-3.8 11.9 7 7 0 0 1-10 7.2 7 7 0 0 1-12.6 0 7 7 0 0 1-10-7.2 7 7 0 0 1-3.8-11.9 7 7 0 0 1 3.8-11.8 7 7 0 0 1 10-7.3z',
      paint.biscuit,
    ) +
      `<circle r="15" fill="none" stroke="${paint.biscuitLight}" stroke-width="2"/>` +
      heart(0, -0.5, 0.95, paint.cocoa),
    turn,
  );

/**
 * The origin is the centre of the lens, not of the whole object. The handle comes first, so the
 * rim covers its round end, which would otherwise show through the translucent glass.
 */
export const magnifier = (x: number, y: number, scale: number, rim: string, glass = '#DDF2FF') =>
  place(
    x,
    y,
    scale,
    stroke('M15 15 32 32', rim, 9) +
      `<circle r="19" fill="${glass}" fill-opacity=".8" stroke="${rim}" stroke-width="6"/>` +
      stroke('M-10-3Q-8-10-1-11', '#FFFFFF', 4),
  );

/**
 * The body spans 84 by 42 and the tail goes down to 34. `content` uses the bubble's own
 * coordinates and is scaled with it.
 */
export const bubble = (x: number, y: number, scale: number, fill: string, content = '') =>
  place(
    x,
    y,
    scale,
    shape(
      'M-30-20H30A12 12 0 0 1 42-8V10A12 12 0 0 1 30 22H-8L-22 34V22H-30A12 12 0 0 1-42 10V-8A12 12 0 0 1-30-20Z',
      fill,
    ) + content,
  );

/**
 * Eight arcs form the scalloped edge. The leading `m` of the tick counts as absolute, so it starts
 * at -7.5, 0.8.
 */
export const verifiedSeal = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    shape(
      'M-6.8-16.6a7.6 7.6 0 0 1 13.6 0 7.6 7.6 0 0 1 9.8 9.8 7.6 7.6 0 0 1 0 13.6 7.6 7.6 0 0 1-9.8 9.8 7.6 7.6 0 0 1-13.6 0 7.6 7.6 0 0 1-9.8-9.8 7.6 7.6 0 0 1 0-13.6 7.6 7.6 0 0 1 9.8-9.8z',
      paint.purple,
    ) + stroke('m-7.5.8 5 5 10-11', '#FFFFFF', 4.2),
  );

type Hand = readonly [x: number, y: number];

/**
 * A field that is left out or undefined takes its default in `figure`, which can also be called
 * with no argument.
 */
type FigureOption = {
  mood?: MascotMood;
  tone?: Tone;
  /** Where the paws are; the shoulders are at 32 and 88 across and 122 down. */
  left?: Hand;
  right?: Hand;
  tail?: boolean;
  /** Something between the body and the paws, such as a thing being held. */
  held?: string;
};

/** The mascot down to its hips, 120 wide and 182 high; the hips end in a straight line. */
export function figure({
  mood = 'happy',
  tone = 'color',
  left = [34, 158],
  right = [86, 158],
  tail = true,
  held = '',
}: FigureOption = {}): string {
  const c = palettes[tone];
  // The elbow is the control point of the curve, 6 below the midpoint between shoulder and paw.
  // For the default left paw at 34, 158 it is 14, 146, which bows the arm outwards.
  const arm = (x: number, elbow: number, [handX, handY]: Hand) =>
    stroke(`M${x} 122Q${elbow} ${(122 + handY) / 2 + 6} ${handX} ${handY}`, c.limb, 17);
  const tailLine = 'M88 168C122 172 138 142 124 112';
  // The order matters: the head hides the top of the body, and the arms come last so that the paws
  // lie over `held`. The tail's bands are written as a plain path because the round caps of
  // `stroke` would reach 12.5 past each dash and close the gaps of 11.
  return (
    (tail
      ? stroke(tailLine, c.fur, 25) +
        `<path d="${tailLine}" fill="none" stroke="${c.furShade}" stroke-width="25" stroke-dasharray="9 11"/>`
      : '') +
    shape('M36 94C20 116 15 150 18 182H102C105 150 100 116 84 94Z', c.fur) +
    shape('M44 100C36 126 35 158 38 182H82C85 158 84 126 76 100Z', c.limb) +
    mascotHead(mood, tone) +
    held +
    arm(30, 14, left) +
    arm(90, 106, right)
  );
}

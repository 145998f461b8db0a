/*
 * Builds the mascot's head as SVG text on a 120 square, from a fixed skull and a face chosen by
 * mood. `mascotHead` looks up the palette for a tone, paints `bareHead` and lays the entry of
 * `expressions` over it; `faceExpression` gives the face alone, in a palette the caller passes.
 * `mascotLayers` splits the neutral head so that the eyes can move by themselves. `mascotRim` and
 * `mascotSilhouette` reuse the skull path in a single colour, the latter through a mask in which
 * black areas become holes. Nothing is stored between calls.
 */
import { palettes, type Palette, type Tone } from './palette';

export const MASCOT_MOODS = [
  'neutral',
  'happy',
  'wink',
  'surprised',
  'sleepy',
  'love',
  'thinking',
  'crying',
  'angry',
  'excited',
  'shy',
  'proud',
] as const;

export type MascotMood = (typeof MASCOT_MOODS)[number];

/** The face is drawn on a square of this side. */
export const MASCOT_GRID = 120;

/**
 * The eyes mirror each other about the middle of the grid: 39 and 81 are both 21 away from 60.
 */
const LEFT_EYE = 39;
const RIGHT_EYE = 81;
const EYE_LINE = 66;

/**
 * Drawn around the origin, as is `STAR`, so that `at` can scale it in place over an eye.
 */
const HEART = 'M0 7.4-6.9.7A4.3 4.3 0 0 1 0-4.5 4.3 4.3 0 0 1 6.9.7z';
const STAR = 'M0-8 2.3-2.9 8-2.4 3.7 1.3 5 7 0 4-5 7-3.7 1.3-8-2.4-2.3-2.9z';

/**
 * parts.ts has a helper like this one, but it imports this file, so taking it from there would
 * make the two import each other.
 */
const stroke = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * `more` continues the transform list after the move, so a scale or rotation in it works around
 * the content's own origin and not around the corner of the grid.
 */
const at = (x: number, y: number, content: string, more = '') =>
  `<g transform="translate(${x} ${y})${more}">${content}</g>`;

/**
 * `lookX` and `lookY` shift only the two white glints; the dark oval stays put. With 0.5 and -0.8
 * the left eye's large glint sits at 41.5, 62.4.
 */
const openEye = (x: number, ink: string, lookX = 0, lookY = 0) =>
  `<ellipse cx="${x}" cy="${EYE_LINE}" rx="6.3" ry="7.6" fill="${ink}"/>` +
  `<circle cx="${x + 2 + lookX}" cy="${EYE_LINE - 2.8 + lookY}" r="2.4" fill="#FFF"/>` +
  `<circle cx="${x - 2 + lookX}" cy="${EYE_LINE + 3 + lookY}" r="1.1" fill="#FFF"/>`;

/**
 * The control point lies above the ends, so the line arches upwards; in `closedEye` it lies below
 * and the line sags. Both span 14, from 32 to 46 for the left eye.
 */
const smilingEye = (x: number, ink: string) =>
  stroke(`M${x - 7} ${EYE_LINE + 2.5}q7-9 14 0`, ink, 4);

const closedEye = (x: number, ink: string) => stroke(`M${x - 7} ${EYE_LINE}q7 6.5 14 0`, ink, 4);

/**
 * A positive tilt turns clockwise. On the left eye that lowers the inner end, on the right eye the
 * outer one, so a symmetrical look needs opposite signs.
 */
const brow = (x: number, tilt: number, ink: string) =>
  at(x, 50, stroke('M-5.5 0h11', ink, 3.6), ` rotate(${tilt})`);

const both = (draw: (x: number) => string) => draw(LEFT_EYE) + draw(RIGHT_EYE);

/**
 * Numbers after the first curve repeat the `q` command: two arcs, 52 to 60 and 60 to 68.
 */
const CLOSED_MOUTH = 'M52 85.5q4 4.5 8 0 4 4.5 8 0';

const openMouth = (c: Palette) =>
  `<path d="M50 85h20c1.5 8.5-3.5 14-10 14s-11.5-5.5-10-14z" fill="${c.ink}"/>` +
  `<path d="M53.5 95.2c1.5-3 11.5-3 13 0-1.7 2.5-4 3.8-6.5 3.8s-4.8-1.3-6.5-3.8z" fill="${c.tongue}"/>`;

/**
 * The opacity sits on the group, so one value fades both cheeks.
 */
const blush = (c: Palette, strength = 0.55) =>
  `<g fill="${c.blush}" opacity="${strength}"><ellipse cx="25.5" cy="80" rx="7.5" ry="4.8"/><ellipse cx="94.5" cy="80" rx="7.5" ry="4.8"/></g>`;

/**
 * The `Record` type makes a mood without a drawing a compile error. Terms are painted from left to
 * right.
 */
const expressions: Record<MascotMood, (c: Palette) => string> = {
  neutral: (c) => blush(c) + both((x) => openEye(x, c.ink)) + stroke(CLOSED_MOUTH, c.ink, 3),
  happy: (c) => blush(c, 0.8) + both((x) => smilingEye(x, c.ink)) + openMouth(c),
  wink: (c) =>
    blush(c, 0.8) +
    openEye(LEFT_EYE, c.ink) +
    stroke(`M${RIGHT_EYE - 7} ${EYE_LINE + 3}q7-8 14-1`, c.ink, 4) +
    openMouth(c),
  surprised: (c) =>
    both(
      (x) =>
        `<circle cx="${x}" cy="${EYE_LINE}" r="9.5" fill="#FFF"/><circle cx="${x}" cy="${EYE_LINE}" r="5" fill="${c.ink}"/><circle cx="${x + 1.7}" cy="${EYE_LINE - 1.8}" r="1.6" fill="#FFF"/>`,
    ) + `<ellipse cx="60" cy="92" rx="5.5" ry="6.5" fill="${c.ink}"/>`,
  sleepy: (c) =>
    blush(c) +
    both((x) => closedEye(x, c.ink)) +
    `<ellipse cx="60" cy="89.5" rx="3.8" ry="3.3" fill="${c.ink}"/>`,
  love: (c) =>
    blush(c, 0.9) +
    both((x) => at(x, EYE_LINE, `<path d="${HEART}" fill="${c.heart}"/>`, ' scale(1.45)')) +
    openMouth(c),
  // The extra `at` lifts only the right brow, from 50 to 45, and leaves the left one level.
  thinking: (c) =>
    both((x) => openEye(x, c.ink, 0.5, -0.8)) +
    brow(LEFT_EYE, 0, c.ink) +
    at(0, -5, brow(RIGHT_EYE, 6, c.ink)) +
    stroke('M54 88.5q7 2.5 12-2', c.ink, 3),
  // The tear comes first so that the line of the closed lid covers its flat top edge.
  crying: (c) =>
    both(
      (x) =>
        `<path d="M${x - 5} ${EYE_LINE + 3}h10v22c0 6-10 6-10 0z" fill="${c.tear}"/>` +
        closedEye(x, c.ink),
    ) +
    brow(LEFT_EYE, -20, c.ink) +
    brow(RIGHT_EYE, 20, c.ink) +
    `<path d="M51.5 95c0-12 17-12 17 0-4-2.5-13-2.5-17 0z" fill="${c.ink}"/>`,
  // The inner ends go down for a frown; `crying` uses the reverse signs to raise them.
  angry: (c) =>
    both((x) => openEye(x, c.ink)) +
    brow(LEFT_EYE, 24, c.ink) +
    brow(RIGHT_EYE, -24, c.ink) +
    stroke('M52.5 91q7.5-7 15 0', c.ink, 3),
  // The outline scales with the star, so its width of 2 becomes 2.5.
  excited: (c) =>
    blush(c, 0.9) +
    both((x) =>
      at(
        x,
        EYE_LINE,
        `<path d="${STAR}" fill="${c.star}" stroke="${c.star}" stroke-width="2" stroke-linejoin="round"/>`,
        ' scale(1.25)',
      ),
    ) +
    openMouth(c),
  shy: (c) =>
    blush(c, 1) + both((x) => closedEye(x, c.ink)) + stroke('M54 88q3-3 6 0t6 0', c.ink, 3),
  proud: (c) => blush(c, 0.8) + both((x) => smilingEye(x, c.ink)) + stroke(CLOSED_MOUTH, c.ink, 3),
};

const SKULL =
  'M56 24c-1-5 1-9 5-11-.5 3.5 1 5 4 5.5-1.2 1.5-1.5 3.5-.8 5.6 23 1.6 38.6 16.4 41.3 37.9.9 6.5 4 10.5 8.5 13.5-3.5 2.8-7.3 4-11 4.2C96.5 97 80 106 60 106s-36.5-9-43-26.3c-3.7-.2-7.5-1.4-11-4.2 4.5-3 7.6-7 8.5-13.5C17 41 33 25.5 56 24z';

/** The mascot's silhouette as a rim, for grounds on which its fur would get lost. */
export const mascotRim = (color: string) =>
  `<g stroke="${color}" stroke-width="9" stroke-linejoin="round" fill="${color}"><path d="${SKULL}"/><circle cx="26" cy="35" r="18"/><circle cx="94" cy="35" r="18"/></g>`;

/** Eyes, brows and mouth; every animal of the app shares them. */
export const faceExpression = (mood: MascotMood, c: Palette) => expressions[mood](c);

/**
 * The ears come first because the skull must overlap their lower parts. Their outer circles are
 * written out again in `mascotRim` and `mascotSilhouette`, so a move has to be made in all three,
 * whereas a change to `SKULL` reaches them by itself.
 */
const bareHead = (c: Palette) =>
  // Ears
  `<circle cx="26" cy="35" r="18" fill="${c.fur}"/><circle cx="94" cy="35" r="18" fill="${c.fur}"/>` +
  `<circle cx="26" cy="35" r="12.2" fill="${c.cream}"/><circle cx="94" cy="35" r="12.2" fill="${c.cream}"/>` +
  `<circle cx="30" cy="39" r="9" fill="${c.limb}"/><circle cx="90" cy="39" r="9" fill="${c.limb}"/>` +
  // Skull with a tuft on the crown and on each cheek
  `<path d="${SKULL}" fill="${c.fur}"/>` +
  // Cheeks, muzzle and brows
  `<path d="M16 78.5c5-8.5 15-9.5 23-2.5 5-8 12-11.5 21-11.5S76 68 81 76c8-7 18-6 23 2.5-1 .5-2 .8-3.2 1C94 94 78.5 102 60 102S26 94 19.2 79.5c-1.2-.2-2.2-.5-3.2-1z" fill="${c.cream}"/>` +
  `<path d="M28 50c2-7 13-9.5 18-3.5 2.5 3.5-1 6-6 5.5S30 54.5 28.5 54c-1-.5-1-2.5-.5-4zM92 50c-2-7-13-9.5-18-3.5-2.5 3.5 1 6 6 5.5s10 2.5 11.5 2c1-.5 1-2.5.5-4z" fill="${c.cream}"/>` +
  // Nose
  `<path d="M53 76.5c0-3 3.2-4 7-4s7 1 7 4c0 3.3-4.5 6.3-7 6.3s-7-3-7-6.3z" fill="${c.ink}"/>`;

/** The head alone, as SVG text on the `MASCOT_GRID` square. */
export function mascotHead(mood: MascotMood, tone: Tone = 'color'): string {
  const c = palettes[tone];
  return bareHead(c) + expressions[mood](c);
}

/** The neutral head with its eyes apart, for animations in which it blinks. */
export function mascotLayers(): { head: string; eyes: string; eyeLine: number } {
  const c = palettes.color;
  // Cheeks, eyes and mouth repeat the `neutral` entry of `expressions`; keep them equal, or the
  // blinking head will differ from the still one. `eyes` belongs on top of `head`.
  return {
    head: bareHead(c) + blush(c) + stroke(CLOSED_MOUTH, c.ink, 3),
    eyes: both((x) => openEye(x, c.ink)),
    eyeLine: EYE_LINE,
  };
}

/** The head in one colour with its features cut out, for marks that the system tints. */
export const mascotSilhouette = (color: string) =>
  `<mask id="mascot-features"><rect width="120" height="120" fill="#FFF"/>` +
  `<g fill="#000"><circle cx="28" cy="37" r="8.5"/><circle cx="92" cy="37" r="8.5"/></g>` +
  `<path d="${SKULL}" fill="#FFF"/>` +
  `<g fill="#000"><ellipse cx="${LEFT_EYE}" cy="${EYE_LINE}" rx="7" ry="8.5"/><ellipse cx="${RIGHT_EYE}" cy="${EYE_LINE}" rx="7" ry="8.5"/><path d="M51 77c0-3.5 3.8-4.5 9-4.5s9 1 9 4.5c0 4-5.5 7.5-9 7.5s-9-3.5-9-7.5z"/></g>` +
  stroke('M50 91q5 5.5 10 0 5 5.5 10 0', '#000', 4) +
  `</mask><g mask="url(#mascot-features)" fill="${color}"><circle cx="26" cy="35" r="18"/><circle cx="94" cy="35" r="18"/><path d="${SKULL}"/></g>`;

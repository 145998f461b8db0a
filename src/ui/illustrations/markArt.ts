/*
 * Draws small pictures as strings of SVG elements: grey portraits, masked faces, pills with words,
 * identity papers and map marks. The drawing functions join the pieces that the helpers return,
 * and a later piece covers an earlier one, so the order of the `+` terms is the stacking order. No
 * `<svg>` element is written here, so the caller has to supply one whose view box fits the
 * coordinates, such as 96 by 96 for the round portrait. `pinShadow` and `nearbyBubble` take their
 * settings first and hand back the drawing function.
 */
import { animalHead } from './animalArt';
import { drawWord } from './lettering';
import { paint } from './palette';
import { card, dot, heart, oval, place, shape, stroke } from './parts';

/** Badges, stand-ins for missing photos, documents and map marks. */

const PLACEHOLDER = '#ECEBF1';
const SILHOUETTE = '#CBC8D6';

/**
 * The shoulders run 90 units below the origin, past the portrait's bottom edge: at scale 1 and y
 * 49 they reach 139 on a 96 square. A clip or the view box has to cut off the rest.
 */
const silhouette = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    dot(0, -14, 17, SILHOUETTE) + shape('M-34 44C-34 20-20 9 0 9S34 20 34 44V90H-34Z', SILHOUETTE),
  );

/**
 * The id stands in the definition and again in `url(#...)`; the two must change together.
 */
export const circlePerson = () =>
  `<defs><clipPath id="circle-person"><circle cx="48" cy="48" r="48"/></clipPath></defs>` +
  `<g clip-path="url(#circle-person)">${dot(48, 48, 48, PLACEHOLDER)}${silhouette(48, 49, 1)}</g>`;

export const squarePerson = () => card(0, 0, 96, 96, 0, PLACEHOLDER) + silhouette(48, 49, 1);

export const tallPerson = () => card(0, 0, 300, 400, 0, PLACEHOLDER) + silhouette(150, 196, 2.7);

/**
 * Uses the coordinates of the 120-wide head: the holes at 39 and 81 across and 66 down match the
 * eye positions in mascotArt.ts. It must come after the head to cover the face.
 */
const mask = (color: string) =>
  shape(
    'M16 60C24 50 42 50 52 56Q60 60 68 56C78 50 96 50 104 60 106 78 92 86 78 82 68 79 66 74 60 74S52 79 42 82C28 86 14 78 16 60Z',
    color,
  ) +
  oval(39, 66, 10, 7, '#FFFFFF') +
  oval(81, 66, 10, 7, '#FFFFFF') +
  dot(40, 66, 5, paint.ink) +
  dot(80, 66, 5, paint.ink);

/**
 * At 0.57 the 120 grid is 68.4 wide, so an offset of 14 puts its middle at 48.2, close to the
 * disc's centre.
 */
export const anonymousMan = () =>
  dot(48, 48, 48, '#CFE0FA') +
  place(
    14,
    18,
    0.57,
    animalHead({
      fur: '#8B9CC0',
      ear: 'pointed',
      innerEar: '#CFE0FA',
      marking: 'plain',
      muzzle: '#FFFFFF',
      mood: 'neutral',
    }) + mask('#3D5A9E'),
  );

export const anonymousWoman = () =>
  dot(48, 48, 48, '#FFDCE6') +
  place(
    14,
    18,
    0.57,
    animalHead({
      fur: '#F5B6A6',
      ear: 'cat',
      innerEar: '#FFDCE6',
      marking: 'plain',
      muzzle: '#FFFFFF',
      mood: 'neutral',
    }) + mask('#C2416F'),
  );

/**
 * The purple disc has a radius 1.2 smaller, which leaves a white ring.
 */
const ownMark = (letter: string) =>
  dot(12, 12, 12, '#FFFFFF') + dot(12, 12, 10.8, paint.purple) + stroke(letter, '#FFFFFF', 1.9);

/** "Me" in each market's script: 나 and 私. */
export const meKr = () =>
  ownMark('M7.3 7.5V14.8C9 15 10.8 14.8 12.3 14.3M15.3 6.2V18M15.5 11.5H18');
/**
 * Draws its own discs, since `ownMark` fixes the line width at 1.9 and this denser sign needs 1.3.
 */
export const meJp = () =>
  dot(12, 12, 12, '#FFFFFF') +
  dot(12, 12, 10.8, paint.purple) +
  stroke(
    'M11 6.2C9.8 6.9 8.2 7.3 6.6 7.5M5.8 10H11.8M8.9 7V17.8M8.7 10.5C8 12.6 7 14.3 5.6 15.5M9.2 10.8 11.3 13M15.2 6.5C14.6 10.5 13.7 13.7 12.5 16.6L17.6 15.8M16.2 13.2 18.2 17.2',
    '#FFFFFF',
    1.3,
  );

export const newPill = () =>
  card(0, 0, 48, 22, 11, '#FF449E') + drawWord('NEW', 24, 11, 0.95, '#FFFFFF');
export const eventPill = () =>
  card(0, 0, 52, 18, 9, '#FF449E') + drawWord('EVENT', 26, 9, 0.75, '#FFFFFF');
export const newDot = () => dot(10, 10, 10, '#FF449E') + drawWord('N', 10, 10, 0.9, '#FFFFFF');
export const bestPill = () =>
  card(0, 0, 42, 18, 5, paint.purple) + drawWord('BEST', 21, 9, 0.8, '#FFFFFF');

export const picturePlaceholder = () =>
  card(0, 0, 24, 24, 6, PLACEHOLDER) +
  dot(8.5, 8.5, 2.2, '#A9A5B8') +
  shape('M4 18.5 9 12.5 12.5 16 15.5 13 20 18.5Z', '#A9A5B8');

/**
 * The shoulders end at `y + 44`, flush with the bottom of the photo, so no clip is needed.
 */
const person = (x: number, y: number) =>
  card(x, y, 36, 44, 4, '#FFFFFF') +
  dot(x + 18, y + 17, 7.5, SILHOUETTE) +
  shape(`M${x + 5} ${y + 44}c0-10 5-16 13-16s13 6 13 16z`, SILHOUETTE);

/**
 * Bars start 12 apart: y 36 with three widths gives bars at 36, 48 and 60. An empty list gives an
 * empty string.
 */
const textLines = (x: number, y: number, color: string, widths: readonly number[]) =>
  widths.map((width, index) => card(x, y + index * 12, width, 5, 2.5, color)).join('');

/**
 * The band's upper corners repeat the card's radius of 9, so both must change together.
 */
const idCard = (ground: string, band: string, picture: string) =>
  card(1, 1, 148, 90, 9, ground) +
  shape('M1 10A9 9 0 0 1 10 1H140A9 9 0 0 1 149 10V19H1Z', band) +
  picture;

export const myNumberCard = () =>
  idCard(
    '#FBE9EF',
    '#F2A7BE',
    person(14, 32) + textLines(62, 36, '#DFA9BA', [70, 52, 62]) + heart(130, 78, 0.7, '#F2A7BE'),
  );
export const driverLicense = () =>
  idCard(
    '#E6F1FB',
    '#7FB2E5',
    textLines(14, 34, '#A6C4E0', [64, 70, 48, 60]) +
      person(98, 34) +
      card(14, 24, 50, 5, 2.5, paint.sun),
  );
export const residenceCard = () =>
  idCard(
    '#E9F5EC',
    '#8CC79B',
    textLines(14, 34, '#A9CDB3', [66, 58, 70, 40]) +
      person(98, 34) +
      oval(74, 78, 10, 4, '#8CC79B'),
  );
export const passport = () =>
  card(42, 1, 66, 90, 8, '#B23A4E') +
  `<circle cx="75" cy="40" r="14" fill="none" stroke="#F5D48A" stroke-width="3"/>` +
  stroke('M61 40H89M75 26C69 32 69 48 75 54 81 48 81 32 75 26', '#F5D48A', 2) +
  card(57, 14, 36, 4, 2, '#F5D48A') +
  card(61, 68, 28, 4, 2, '#F5D48A') +
  card(65, 77, 20, 4, 2, '#F5D48A');

/**
 * The needle starts at 24, hidden under the head, which reaches down to 27.
 */
export const mapPin = () =>
  stroke('M15 24V40', paint.deepPurple, 3) +
  dot(15, 14, 13, paint.purple) +
  heart(15, 14.5, 0.8, '#FFFFFF');
/**
 * `reach` is half the width. A reach of 6 gives a vertical radius of 1.8 at opacity 0.28; above 6
 * the opacity falls to 0.12.
 */
export const pinShadow = (reach: number) => () =>
  oval(15, 5, reach, reach * 0.3, paint.ink, reach > 6 ? 0.12 : 0.28);

/**
 * The disc leaves about 2.5 of rim around it, and the tail below stays in the rim's colour.
 */
const nearbyBubble = (fill: string, rim: string) => () =>
  shape('M24 1A23 23 0 0 1 33 45L24 51 15 45A23 23 0 0 1 24 1Z', rim) + dot(24, 24, 20.5, fill);
export const nearbyActive = nearbyBubble('#EFE8FF', paint.purple);
export const nearbyRead = nearbyBubble('#F4F4F4', '#B9B7C2');
/**
 * The zero-length lines show as dots only because `stroke` sets round caps.
 */
export const nearbyEllipsis = () =>
  dot(12, 12, 12, '#FFFFFF') +
  dot(12, 12, 10.8, paint.lilac) +
  stroke('M7.2 12h0M12 12h0M16.8 12h0', '#FFFFFF', 3);

export const guideArrow = () => stroke('M8 70C10 38 26 18 56 12M40 5 57 11.5 48 27', '#FFFFFF', 4);

/*
 * Turns text into SVG strokes from tables of path data. `drawLettering` draws a whole name whose
 * lines already share one grid, while `drawDigits` and `drawWord` walk through the characters,
 * shifting each glyph by the width added up so far. The caller supplies the colour, and thickness
 * is applied when drawing, so the paths describe only the middle of each stroke.
 */
import { stroke } from './parts';

/**
 * Letters drawn with the stroke of the icons: the product's name, the digits of
 * balances and the few words on badges, so that no picture depends on a font.
 */

type Lettering = {
  grid: readonly [number, number];
  /**
   * Thickness of the strokes in grid units, not the width of the name.
   */
  width: number;
  lines: readonly string[];
};

export const productNames: Record<'KR' | 'JP', Lettering> = {
  KR: {
    grid: [52, 24],
    width: 2.3,
    lines: [
      // 톨
      'M21 2H4.5V8.7H21M4.5 5.35H20',
      'M12.7 9V11.8M2.2 12.1H23',
      'M4.8 15.3H20.5V18.5H4.8V21.8H21.3',
      // 반
      'M29.5 2V12H39V2M29.5 7H39',
      'M44.5 1.6V15.6M44.8 8H49.5',
      'M32 16.5V21.8H47',
    ],
  },
  JP: {
    grid: [94, 24],
    width: 2.7,
    lines: [
      // ソ
      'M3 4.8 6 10.3',
      'M15.8 4C15.5 12.5 11.5 18.5 5.2 21.3',
      // ル
      'M24 4V9.5C24 14.8 22.5 18.3 19.8 20.8',
      'M29.8 3.5V19.8C33.3 18.4 35.8 15.4 37 12',
      // ヴ
      'M47 2.5V6M40.8 12V6.6H53C52.8 14 49.8 19 44 21.5',
      'M55.2 2.4 56.4 4.7M58.7 1.6 59.9 3.9',
      // ァ
      'M60 10.2H71C70.6 13 69 14.9 67 16.2',
      'M65.5 13.2C65.5 17 64 19.8 61.3 21.3',
      // ン
      'M76.5 5.8 80.8 9',
      'M91.5 7C89 14.3 84 19 77 20.8',
    ],
  },
};

export const drawLettering = (lettering: Lettering, color: string) =>
  lettering.lines.map((d) => stroke(d, color, lettering.width)).join('');

/**
 * The height applies to the whole row; the width is that of most digits, though `1` and the comma
 * are narrower.
 */
export const DIGIT_GRID = [13, 20] as const;

const DIGIT_STROKE = 3.2;

/**
 * `width` is the step to the next glyph and includes the room around the stroke. The path of `0`
 * runs from 2.2 to 10.8, which a 3.2 stroke widens to 0.6 to 12.4, inside its 13.
 */
const glyphs: Record<string, { width: number; d: string }> = {
  '0': {
    width: 13,
    d: 'M6.5 2.2a4.3 4.3 0 0 1 4.3 4.3v7a4.3 4.3 0 0 1-8.6 0v-7A4.3 4.3 0 0 1 6.5 2.2z',
  },
  '1': { width: 10, d: 'M2.4 5 6.4 2.2V17.8' },
  '2': { width: 13, d: 'M2.4 6.4A4.2 4.2 0 0 1 10.7 6.5C10.7 9.8 5.5 12.5 2.3 17.8H10.9' },
  '3': {
    width: 13,
    d: 'M2.7 4.6A4 3.8 0 0 1 10.3 5.9 3.8 3.7 0 0 1 6.3 9.5 4.3 4.15 0 0 1 10.8 13.7 4.4 4.2 0 0 1 2.2 14.9',
  },
  '4': { width: 13, d: 'M8.6 17.8V2.2L2 13.2H11.2' },
  '5': { width: 13, d: 'M10.2 2.2H3.5L2.9 9.3A4.6 4.6 0 1 1 2.3 15.5' },
  '6': {
    width: 13,
    d: 'M8.6 2.2C4.6 5.2 2.2 9 2.2 13.4A4.3 4.3 0 1 0 6.5 9.2C4.3 9.2 2.7 10.7 2.3 12.5',
  },
  '7': { width: 13, d: 'M2.2 2.2H10.8L5.2 17.8' },
  '8': {
    width: 13,
    d: 'M6.5 2.2a3.6 3.6 0 0 1 0 7.2 3.6 3.6 0 0 1 0-7.2zM6.5 9.4a4.2 4.2 0 0 1 0 8.4 4.2 4.2 0 0 1 0-8.4z',
  },
  '9': {
    width: 13,
    d: 'M4.4 17.8C8.4 14.8 10.8 11 10.8 6.6A4.3 4.3 0 1 0 6.5 10.8C8.7 10.8 10.3 9.3 10.7 7.5',
  },
  ',': { width: 5.5, d: 'M2.9 16.6 2.3 18.3' },
  '+': { width: 13, d: 'M6.5 5.6V14.4M2.1 10H10.9' },
};

/** A row of digits with its width; characters that have no drawing are left out. */
export function drawDigits(text: string, color: string): { width: number; content: string } {
  // For `1,250` the glyphs start at 0, 10, 15.5, 28.5 and 41.5, and the returned width is 54.5.
  // Text without known glyphs returns width 0 and no content.
  let width = 0;
  let content = '';
  for (const character of text) {
    const glyph = glyphs[character];
    if (!glyph) continue;
    content += `<g transform="translate(${width.toFixed(1)} 0)">${stroke(glyph.d, color, DIGIT_STROKE)}</g>`;
    width += glyph.width;
  }
  return { width, content };
}

const LETTER_HEIGHT = 10;

/**
 * Only these capitals can be drawn; `drawWord` skips other characters without leaving a gap, so a
 * new badge word may need new letters here.
 */
const letters: Record<string, { width: number; d: string }> = {
  B: { width: 7, d: 'M0 0V10H3.3A2.6 2.6 0 0 0 3.3 4.8H0H2.9A2.4 2.4 0 0 0 2.9 0Z' },
  E: { width: 6, d: 'M5 0H0V10H5M0 5H4.4' },
  N: { width: 7.5, d: 'M0 10V0L6 10V0' },
  S: {
    width: 7,
    d: 'M5.4 1.6C4.6.4 3.8 0 2.8 0 1.2 0 .2 1 .2 2.4.2 5.4 5.6 4.5 5.6 7.5 5.6 9 4.5 10 2.9 10 1.6 10 .6 9.4 0 8.2',
  },
  T: { width: 7.5, d: 'M0 0H6.4M3.2 0V10' },
  V: { width: 8, d: 'M0 0 3.2 10 6.4 0' },
  W: { width: 11, d: 'M0 0 2.4 10 4.8 1.5 7.2 10 9.6 0' },
};

/** A short word in capitals, centred on a point. */
export function drawWord(word: string, x: number, y: number, scale: number, color: string): string {
  let width = 0;
  let content = '';
  for (const character of word) {
    const letter = letters[character];
    if (!letter) continue;
    content += `<g transform="translate(${width} 0)">${stroke(letter.d, color, 2.1)}</g>`;
    width += letter.width + 1.6;
  }
  // Takes off the gap after the last letter and its spare room before halving. `NEW` adds up to
  // 29.3, so at scale 1 it counts as 26.5 wide and starts 13.25 left of `x`.
  const left = x - ((width - 2.8) * scale) / 2;
  const top = y - (LETTER_HEIGHT * scale) / 2;
  // The translation stands before the scale, so `left` and `top` stay in the picture's own units.
  // The scale also thins the stroke: 2.1 at scale 0.5 becomes 1.05.
  return `<g transform="translate(${left.toFixed(2)} ${top.toFixed(2)}) scale(${scale})">${content}</g>`;
}

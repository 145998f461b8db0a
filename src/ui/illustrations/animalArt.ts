/*
 * Builds an animal's head as SVG text by stacking shared shapes: ears, head, marking, muzzle, nose
 * and expression. An `Animal` record picks the shapes from the tables and gives their colours, and
 * `animalHead` joins the pieces in paint order, since SVG paints later elements over earlier ones.
 * The expression comes from the mascot's art, drawn with the `color` palette. No state is kept
 * between calls.
 */
import { faceExpression, type MascotMood } from './mascotArt';
import { palettes, type Palette } from './palette';

type Ear = 'pointed' | 'cat' | 'tall' | 'floppy' | 'lop' | 'round';
type Marking = 'mask' | 'blaze' | 'stripes' | 'spots' | 'bandit' | 'dots' | 'cap' | 'plain';

/**
 * Write `fur` as `#RRGGBB`, because `animalHead` reads digits out of the text to tell dark fur
 * from light.
 */
export type Animal = {
  fur: string;
  ear: Ear;
  earColor?: string;
  innerEar?: string;
  marking: Marking;
  markColor?: string;
  muzzle?: string;
  /** Curly or long hair gives the head a scalloped edge. */
  fluffy?: boolean;
  mood: MascotMood;
};

const HEAD = 'M60 25C91 25 107 44 108 68 109 93 88 106 60 106S11 93 12 68C13 44 29 25 60 25Z';
const FLUFFY_HEAD =
  'M60 20C68 15 78 18 82 25 92 24 100 31 101 41 110 45 114 55 110 64 116 73 113 84 104 88 101 98 91 103 82 101 76 108 66 110 60 106 54 110 44 108 38 101 29 103 19 98 16 88 7 84 4 73 10 64 6 55 10 45 19 41 20 31 28 24 38 25 42 18 52 15 60 20Z';

/**
 * Only the left ear is stored; `animalHead` mirrors it for the right. Ears with `inFront` hang
 * down over the head and are painted after it, the others before it so that the head covers their
 * base. A shape without `inner`, such as `floppy`, ignores the animal's `innerEar` colour.
 */
const ears: Record<Ear, { outer: string; inner?: string; inFront?: boolean }> = {
  pointed: {
    outer: 'M15 60C6 34 10 12 18 7 32 9 48 20 56 30Z',
    inner: 'M23 46C17 32 18 20 22 17 30 20 38 26 43 32Z',
  },
  cat: {
    outer: 'M13 56C8 36 9 20 14 15 27 16 42 23 50 31Z',
    inner: 'M20 46C17 35 17 27 19 24 27 26 34 30 39 34Z',
  },
  tall: {
    outer: 'M16 62C-4 40-4 12 4 4 26 4 48 18 56 32Z',
    inner: 'M22 50C8 36 7 20 11 14 26 17 37 26 43 33Z',
  },
  floppy: {
    outer: 'M40 27C20 22 0 38-1 62-2 84 8 100 20 95 30 90 26 70 30 56 32 46 40 38 40 27Z',
    inFront: true,
  },
  lop: {
    outer: 'M44 27C24 14-2 32-4 66-6 100 4 118 18 113 31 108 26 78 30 60 33 46 44 40 44 27Z',
    inner: 'M31 37C14 36 4 54 4 76 4 92 9 103 15 101 21 98 17 76 21 60 23 50 30 44 31 37Z',
    inFront: true,
  },
  round: {
    outer: 'M10 38a16 16 0 1 1 32 0a16 16 0 1 1-32 0z',
    inner: 'M17 39a9 9 0 1 1 18 0a9 9 0 1 1-18 0z',
  },
};

const MUZZLE = 'M60 67C74 67 88 76 88 89 88 99 75 103.5 60 103.5S32 99 32 89C32 76 46 67 60 67Z';

const markings: Record<Marking, (color: string) => string> = {
  plain: () => '',
  // A light face that leaves the crown dark, as sled dogs have it.
  mask: (color) =>
    `<path d="M60 58C54 40 28 36 22 56 16 74 22 104 60 104S104 74 98 56C92 36 66 40 60 58Z" fill="${color}"/>`,
  blaze: (color) => `<path d="M53 25H67C65 44 68 58 78 72H42C52 58 55 44 53 25Z" fill="${color}"/>`,
  stripes: (color) =>
    `<path d="M60 28V45M47 30 49 43M73 30 71 43M13 70 25 72M15 81 26 80M107 70 95 72M105 81 94 80" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round"/>`,
  spots: (color) =>
    `<g fill="${color}"><ellipse cx="60" cy="37" rx="5" ry="7"/><ellipse cx="45" cy="40" rx="4" ry="5.5"/><ellipse cx="75" cy="40" rx="4" ry="5.5"/><circle cx="20" cy="72" r="4"/><circle cx="100" cy="72" r="4"/><circle cx="24" cy="84" r="3"/><circle cx="96" cy="84" r="3"/></g>`,
  bandit: (color) =>
    `<path d="M18 66C18 50 36 48 48 56 56 60 64 60 72 56 84 48 102 50 102 66 102 80 84 82 74 76 66 72 54 72 46 76 36 82 18 80 18 66Z" fill="${color}"/>`,
  dots: (color) =>
    `<g fill="${color}"><ellipse cx="40" cy="50" rx="6" ry="4.5"/><ellipse cx="80" cy="50" rx="6" ry="4.5"/></g>`,
  cap: (color) =>
    `<path d="M60 25C91 25 107 44 108 66 96 52 78 50 60 62 42 50 24 52 12 66 13 44 29 25 60 25Z" fill="${color}"/>`,
};

/** Another animal's head, on the same square and with the same face as the mascot. */
export function animalHead(animal: Animal, outline?: string): string {
  const { fur, earColor = fur, innerEar, muzzle, marking, markColor = '#FFFFFF' } = animal;
  const ear = ears[animal.ear];
  const head = animal.fluffy ? FLUFFY_HEAD : HEAD;
  // Keeps the content and adds a copy mirrored about x = 60: the scale turns x into -x and the
  // translation adds 120, so a point at 15 lands at 105.
  const both = (content: string) =>
    `${content}<g transform="translate(120 0) scale(-1 1)">${content}</g>`;
  const earPair = both(
    `<path d="${ear.outer}" fill="${earColor}"/>` +
      (ear.inner && innerEar ? `<path d="${ear.inner}" fill="${innerEar}"/>` : ''),
  );
  // Compares the red channel alone: `#3A2E28` gives 0x3A, below 0x70, so it counts as dark. Text
  // that is not hexadecimal there gives NaN, which counts as light.
  const isDark = parseInt(fur.slice(1, 3), 16) < 0x70;
  const face: Palette = palettes.color;
  // The order of these pieces matters. The outline goes first, so the fur covers the inner half of
  // its 9-unit stroke and about 4.5 units show around the head. The light eye patches must come
  // after the marking and muzzle but before the expression, or they would hide the eyes. `mask`
  // needs no patches, as it already lays its own colour around the eyes.
  return (
    (outline
      ? `<g stroke="${outline}" stroke-width="9" stroke-linejoin="round" fill="${outline}"><path d="${head}"/>${both(`<path d="${ear.outer}"/>`)}</g>`
      : '') +
    (ear.inFront ? '' : earPair) +
    `<path d="${head}" fill="${fur}"/>` +
    markings[marking](markColor) +
    (muzzle ? `<path d="${MUZZLE}" fill="${muzzle}"/>` : '') +
    (ear.inFront ? earPair : '') +
    // Dark eyes would drown in dark fur.
    (isDark && marking !== 'mask'
      ? '<g fill="#FFFFFF" opacity=".92"><circle cx="39" cy="66" r="10"/><circle cx="81" cy="66" r="10"/></g>'
      : '') +
    `<path d="M53 76.5c0-3 3.2-4 7-4s7 1 7 4c0 3.3-4.5 6.3-7 6.3s-7-3-7-6.3z" fill="${face.ink}"/>` +
    faceExpression(animal.mood, face)
  );
}

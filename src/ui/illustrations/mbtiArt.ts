/*
 * Draws a head for each of the sixteen codes, alone or together with an object. Fifteen heads come
 * from `animalHead` with the options in `animals`, and the sixteenth, `intp`, is the mascot with a
 * rim. `head` makes that choice, and both exported drawings go through it, so they show the same
 * face at the same size. `mbtiLarge` then adds the entry of `props`, whose strings are built once
 * when the module loads, while the heads are put together on each call. The two grid constants
 * give the view box that the fixed offsets are meant for.
 */
import { animalHead, type Animal } from './animalArt';
import { mascotHead, mascotRim } from './mascotArt';
import { paint } from './palette';
import { bolt, card, dot, heart, place, shape, sparkle, stroke } from './parts';

/**
 * `as const` keeps the literal strings, from which the union type below is derived. Adding a code
 * here makes the compiler ask for an entry in `props` and in `animals` too, since both are typed
 * as records over that union.
 */
export const MBTI_CODES = [
  'enfp',
  'intp',
  'entj',
  'isfj',
  'entp',
  'isfp',
  'esfj',
  'istj',
  'esfp',
  'istp',
  'estj',
  'enfj',
  'intj',
  'infp',
  'infj',
  'estp',
] as const;

export type MbtiCode = (typeof MBTI_CODES)[number];

/**
 * Passed to `mascotRim` for the mascot and to `animalHead` for the others, so that one value
 * governs the edge of all sixteen heads.
 */
const STICKER_EDGE = '#FFFFFF';

/** The sixteen types as animals; the red panda is the mascot itself. */
const animals: Record<Exclude<MbtiCode, 'intp'>, Animal> = {
  enfp: { fur: '#7C8CA8', ear: 'pointed', innerEar: '#F7C6C6', marking: 'mask', mood: 'excited' },
  entj: {
    fur: '#3D3238',
    ear: 'tall',
    innerEar: '#C07A4C',
    marking: 'dots',
    markColor: '#C07A4C',
    muzzle: '#C98A5C',
    mood: 'neutral',
  },
  isfj: {
    fur: '#F9D8D0',
    ear: 'lop',
    earColor: '#EBB8AE',
    innerEar: '#F7B9BE',
    marking: 'plain',
    muzzle: '#FFFFFF',
    mood: 'shy',
  },
  entp: {
    fur: '#C98248',
    ear: 'floppy',
    earColor: '#8A5230',
    marking: 'blaze',
    muzzle: '#FFFFFF',
    mood: 'wink',
  },
  isfp: {
    fur: '#F0D2A8',
    ear: 'cat',
    innerEar: '#F7B9BE',
    marking: 'plain',
    muzzle: '#FFFFFF',
    fluffy: true,
    mood: 'sleepy',
  },
  esfj: {
    fur: '#D9A06B',
    ear: 'floppy',
    earColor: '#B97F4B',
    marking: 'plain',
    muzzle: '#F3D3AE',
    fluffy: true,
    mood: 'happy',
  },
  istj: {
    fur: '#E8B478',
    ear: 'tall',
    innerEar: '#F9C9BE',
    marking: 'plain',
    muzzle: '#FFF1DF',
    mood: 'neutral',
  },
  esfp: {
    fur: '#F0A04B',
    ear: 'pointed',
    innerEar: '#F9C9BE',
    marking: 'blaze',
    muzzle: '#FFFFFF',
    mood: 'happy',
  },
  istp: {
    fur: '#FAE0BA',
    ear: 'round',
    earColor: '#E5A868',
    innerEar: '#F7B9BE',
    marking: 'cap',
    markColor: '#EDB574',
    muzzle: '#FFFFFF',
    mood: 'neutral',
  },
  estj: {
    fur: '#3A3A44',
    ear: 'pointed',
    innerEar: '#8B8793',
    marking: 'blaze',
    muzzle: '#FFFFFF',
    mood: 'neutral',
  },
  enfj: {
    fur: '#EDBB6C',
    ear: 'floppy',
    earColor: '#D39A49',
    marking: 'plain',
    muzzle: '#FFF0D2',
    mood: 'happy',
  },
  intj: {
    fur: '#FFF6E6',
    ear: 'round',
    earColor: '#D9C3A4',
    innerEar: '#F7B9BE',
    marking: 'bandit',
    markColor: '#B08E70',
    muzzle: '#FFFFFF',
    mood: 'thinking',
  },
  infp: {
    fur: '#B9BBC7',
    ear: 'cat',
    innerEar: '#F7B9BE',
    marking: 'stripes',
    markColor: '#6D7080',
    muzzle: '#FFFFFF',
    mood: 'love',
  },
  infj: {
    fur: '#F6B26B',
    ear: 'cat',
    innerEar: '#FBD0B8',
    marking: 'plain',
    muzzle: '#FFF3E0',
    fluffy: true,
    mood: 'neutral',
  },
  estp: {
    fur: '#E9A65A',
    ear: 'cat',
    innerEar: '#F9C9BE',
    marking: 'spots',
    markColor: '#7A4A2A',
    muzzle: '#FFF1DF',
    mood: 'wink',
  },
};

/**
 * Centred on the origin, from -15 to 15 across and -18 to 18 down, as `props` expects. The two
 * title bars end at y 1, which leaves the lower half free: `istj` puts its tick there, with its
 * highest point at y 4, and `infj` leaves it empty.
 */
const book = (color: string) =>
  card(-15, -18, 30, 36, 4, color) +
  card(-9, -11, 18, 4, 2, '#FFFFFF') +
  card(-9, -3, 12, 4, 2, '#FFFFFF');

/** What each type carries, drawn around its own middle and about 40 wide. */
const props: Record<MbtiCode, string> = {
  enfp:
    shape('M-11-16H11L8 18H-8Z', '#FF5D7A') +
    stroke('M2-16 8-27', '#FFFFFF', 4) +
    dot(-3, -3, 3, '#FFFFFF') +
    dot(4, 5, 2.5, '#FFFFFF'),
  intp:
    dot(0, -5, 14, paint.sun) +
    card(-6, 8, 12, 9, 3, '#8E8A99') +
    stroke('M-4-6 0-1 4-6', '#FFFFFF', 3),
  entj: shape('M-19 13-22-12-10-3 0-18 10-3 22-12 19 13Z', paint.sun) + dot(0, 5, 3.5, paint.coral),
  isfj:
    stroke('M0 4V20', '#FFFFFF', 4) +
    dot(-8, -5, 11, '#FFC2DA') +
    dot(8, -5, 11, '#FFD6E6') +
    dot(0, -12, 11, '#FFE4EF'),
  entp:
    card(-21, -15, 28, 34, 5, '#FFFFFF') +
    heart(-7, 2, 0.8, paint.coral) +
    place(6, 0, 1, card(-12, -17, 28, 34, 5, paint.purple) + bolt(2, 0, 1), 12),
  isfp: card(-22, -12, 44, 27, 12, '#B79BE8') + stroke('M-9-3Q0 4 9-3', '#FFFFFF', 3),
  esfj: heart(-5, 2, 1.5, paint.coral) + heart(13, -10, 0.8, '#FFFFFF'),
  istj: book('#3B4BC8') + stroke('m-7 9 4 4 8-9', paint.sun, 4),
  esfp:
    shape('M0-24 15 15Q0 22-15 15Z', paint.pink) +
    dot(0, -23, 5, '#FFFFFF') +
    dot(-4, 4, 3, '#FFFFFF') +
    dot(5, 9, 3, '#FFFFFF'),
  istp: stroke('M-9 12 7-5', '#5C6478', 8) + stroke('M4-16Q3-5 15-4', '#5C6478', 8),
  estj:
    card(-16, -17, 32, 36, 5, '#FFFFFF') +
    card(-16, -17, 32, 10, 4, paint.purple) +
    stroke('m-7 5 5 5 9-9', paint.mint, 4.5),
  enfj: stroke('M-13 20V-18', '#FFFFFF', 4) + shape('M-13-18H18L11-8 18 2H-13Z', paint.purple),
  intj:
    card(-15, -12, 30, 26, 7, '#7A8296') +
    stroke('M0-12V-20', '#7A8296', 4) +
    dot(0, -21, 4, paint.coral) +
    dot(-6, 0, 3.5, '#9BF6E4') +
    dot(6, 0, 3.5, '#9BF6E4'),
  infp:
    shape('M8-19A19 19 0 1 0 19 10 17 17 0 0 1 8-19Z', '#FFF0B0') + sparkle(12, -8, 0.7, '#FFFFFF'),
  infj: book('#2F8C63'),
  estp: bolt(0, 0, 2.1),
};

/**
 * The head's square of 120 plus a margin of 7 on each side, which matches the offset in
 * `mbtiSmall`. The mascot's rim reaches 4.5 beyond its outline and stays well inside.
 */
export const MBTI_SMALL_GRID = [134, 134] as const;
/**
 * The head takes 10 to 130 across and 6 to 126 down; the remainder at the right and bottom gives
 * the object room to stick out.
 */
export const MBTI_LARGE_GRID = [150, 150] as const;

/**
 * Comparing with `intp` also narrows the type, without which `animals[code]` would not compile, as
 * that record has no such key. The mascot's mood is therefore set here and not in the table. The
 * rim has to come before the head, because its inner half and its fill would otherwise cover the
 * face.
 */
const head = (code: MbtiCode) =>
  code === 'intp'
    ? mascotRim(STICKER_EDGE) + mascotHead('thinking')
    : animalHead(animals[code], STICKER_EDGE);

export const mbtiSmall = (code: MbtiCode) => place(7, 7, 1, head(code));

/**
 * The object comes second and so overlaps the head's lower right corner. About 40 wide, it becomes
 * 42 at this scale and covers roughly 96 to 138 across. The offset 117, 116 is where its middle
 * lands, because the entries of `props` are drawn around their origin.
 */
export const mbtiLarge = (code: MbtiCode) =>
  place(10, 6, 1, head(code)) + place(117, 116, 1.05, props[code]);

/*
 * Composes pictures for thirteen tests in four formats: icon, thumbnail, small card and large
 * card. `looks` holds two colours, a mood and an object for each test, and the exported functions
 * only arrange these, so a change to one entry shows in all the formats that use it. Each of them
 * takes a quiz and returns a function without arguments, which looks up the entry and builds the
 * SVG text when it is called. The objects are centred on the origin, which lets the layouts scale
 * and move them freely.
 */
import { animalHead } from './animalArt';
import { mascotHead, type MascotMood } from './mascotArt';
import { paint } from './palette';
import {
  bolt,
  card,
  dot,
  figure,
  ground,
  heart,
  oval,
  place,
  shape,
  sparkle,
  stroke,
} from './parts';

/** The pictures of the personality tests: one object, one mood and one colour each. */

export const QUIZZES = [
  'Toki',
  'Avoid',
  'Love',
  'Fetish',
  'Hormone',
  'Mbti',
  'Bdsm',
  'Jealousy',
  'Yasu',
  'Touch',
  'Alcohol',
  'Dating',
  'Money',
] as const;

export type Quiz = (typeof QUIZZES)[number];

type QuizLook = {
  /** A light ground and a strong one. */
  light: string;
  /**
   * Fills the icon, the disc behind the thumbnail's object and both cards, so the object has to
   * stand out against it.
   */
  strong: string;
  /**
   * Shown by the mascot in the thumbnail and on both cards; the icon has no face and ignores it.
   */
  mood: MascotMood;
  /** The test's object around its own middle, about 44 wide. */
  prop: string;
};

/**
 * The wine lies over the white bowl and shares its lower curve, so white remains only above the
 * fill line at y -11. The stem starts at 3, the lowest point of the bowl.
 */
const glass = (wine: string) =>
  shape('M-10-20H10L9-6A9 9 0 0 1-9-6Z', '#FFFFFF') +
  shape('M-9.5-11H9.5L9-6A9 9 0 0 1-9-6Z', wine) +
  stroke('M0 3V18M-7 19H7', '#FFFFFF', 3.5);

/**
 * The `Record` type demands an entry for each name in `QUIZZES`. The object strings are built
 * once, when the module loads.
 */
const looks: Record<Quiz, QuizLook> = {
  Toki: {
    light: '#FCEBDD',
    strong: '#E39A64',
    mood: 'love',
    prop: heart(0, 0, 2.3, paint.coral) + stroke('M-24 0H-9L-4-9 4 9 9 0H24', '#FFFFFF', 3.6),
  },
  Avoid: {
    light: '#E3EDF7',
    strong: '#6F97BD',
    mood: 'shy',
    prop:
      shape('M-24 0A24 24 0 0 1 24 0Q18-6 12 0 6-6 0 0-6-6-12 0-18-6-24 0Z', paint.lightPurple) +
      stroke('M0-1V17A5 5 0 0 0 10 17', '#4A5E7A', 4) +
      heart(-11, 14, 0.9, paint.pink),
  },
  Love: {
    light: '#FCE3EA',
    strong: '#E2799A',
    mood: 'happy',
    prop:
      card(-24, -15, 48, 34, 5, '#FFFFFF') +
      stroke('M-22-12 0 5 22-12', '#F3B5C7', 4) +
      heart(0, 3, 1.1, '#E9406F'),
  },
  Fetish: {
    light: '#E9E6F5',
    strong: '#8F88B8',
    mood: 'wink',
    prop:
      dot(-9, -6, 12, paint.sun) +
      dot(-9, -6, 5, '#8F6A12', 0.55) +
      stroke('M1 2 20 17M12 11 7 18M18 15 13 22', paint.sun, 5.5),
  },
  Hormone: {
    light: '#DFEEF9',
    strong: '#6AA7D4',
    mood: 'thinking',
    prop:
      shape('M-7-21H7V-7L20 16Q22 21 16 21H-16Q-22 21-20 16L-7-7Z', '#FFFFFF') +
      shape('M-12 3H12L20 16Q22 21 16 21H-16Q-22 21-20 16Z', paint.pink) +
      dot(-4, 12, 3, '#FFFFFF', 0.8) +
      dot(6, 9, 2.2, '#FFFFFF', 0.8) +
      card(-10, -25, 20, 6, 3, '#4E86B2'),
  },
  Mbti: {
    light: '#ECE4FB',
    strong: '#9B7BDB',
    mood: 'excited',
    prop:
      card(-22, -22, 20, 20, 5, paint.purple) +
      card(2, -22, 20, 20, 5, paint.pink) +
      card(-22, 2, 20, 20, 5, paint.sun) +
      card(2, 2, 20, 20, 5, paint.mint) +
      dot(-12, -12, 4, '#FFFFFF') +
      heart(12, -12, 0.55, '#FFFFFF') +
      bolt(-12, 12, 0.65, '#FFFFFF') +
      sparkle(12, 12, 0.65, '#FFFFFF'),
  },
  Bdsm: {
    light: '#EAE3F8',
    strong: '#A388C9',
    mood: 'proud',
    prop:
      stroke('M-10-4V-11A10 10 0 0 1 10-11V-4', '#5E4585', 6) +
      heart(0, 6, 2.2, paint.purple) +
      dot(0, 3, 4, '#FFFFFF') +
      stroke('M0 4V11', '#FFFFFF', 3.5),
  },
  Jealousy: {
    light: '#FBE7D8',
    strong: '#D9814E',
    mood: 'angry',
    prop:
      shape(
        'M2-25C4-12 20-6 19 9 18 20 9 25 0 25S-19 19-19 8C-19-1-13-5-12-14-7-11-5-8-4-4 0-9 3-16 2-25Z',
        '#FF7A3D',
      ) + shape('M1 0C2 7 10 9 9 16 8 22 4 24 0 24S-9 21-9 15C-9 9-2 7 1 0Z', paint.sun),
  },
  Yasu: {
    light: '#E1E5F6',
    strong: '#6A74C0',
    mood: 'sleepy',
    prop:
      stroke('M-9-24V-21M-25-9H-22M-20-20-18-18M2-20 0-18M-20 2-18 0', paint.sun, 3.5) +
      dot(-9, -9, 9, paint.sun) +
      shape('M14-8A17 17 0 1 0 23 16 14 14 0 0 1 14-8Z', '#FFF3C9'),
  },
  Touch: {
    light: '#FAE2DF',
    strong: '#D27F78',
    mood: 'shy',
    prop:
      place(
        -10,
        3,
        1,
        oval(0, 5, 10, 8, '#5A2B45') +
          dot(-9, -5, 4, '#5A2B45') +
          dot(0, -9, 4, '#5A2B45') +
          dot(9, -5, 4, '#5A2B45'),
        -14,
      ) +
      place(
        13,
        5,
        0.8,
        oval(0, 5, 10, 8, paint.coral) +
          dot(-9, -5, 4, paint.coral) +
          dot(0, -9, 4, paint.coral) +
          dot(9, -5, 4, paint.coral),
        14,
      ),
  },
  Alcohol: {
    light: '#F8DFE6',
    strong: '#B65A78',
    mood: 'happy',
    prop:
      place(-12, 2, 0.95, glass('#C73B61'), 14) +
      place(13, 2, 0.95, glass(paint.sun), -14) +
      sparkle(0, -22, 0.6),
  },
  Dating: {
    light: '#F9E0F2',
    strong: '#CF72B4',
    mood: 'wink',
    prop:
      shape('M-17-6H17L12 23H-12Z', '#FFFFFF') +
      stroke('M-8-3-6 20M8-3 6 20', paint.coral, 5) +
      [-14, -5, 5, 14].map((x) => dot(x, -9, 6.5, '#FFE6A6')).join('') +
      [-9, 0, 9].map((x) => dot(x, -17, 6.5, '#FFF1CB')).join(''),
  },
  Money: {
    light: '#DFF3E5',
    strong: '#6DB586',
    mood: 'proud',
    prop:
      card(-24, -11, 46, 34, 7, '#2F8C56') +
      card(-17, -20, 32, 20, 4, '#BDE6C9') +
      card(-24, -7, 46, 30, 7, '#3FA56A') +
      card(7, 2, 19, 13, 6.5, paint.sun) +
      dot(14, 8.5, 2.5, '#9A6518'),
  },
};

/**
 * Has the fur, ears and marking of `enfp` in mbtiArt.ts, but a fixed happy mood. It is the same
 * for all tests, so one string serves every large card.
 */
const companion = animalHead({
  fur: '#7C8CA8',
  ear: 'pointed',
  innerEar: '#F7C6C6',
  marking: 'mask',
  mood: 'happy',
});

/**
 * An object about 44 wide becomes about 31 at this scale and fits in the disc of 48.
 */
export const quizIcon = (quiz: Quiz) => () =>
  dot(24, 24, 24, looks[quiz].strong) + place(24, 24, 0.7, looks[quiz].prop);

export const quizThumbnail = (quiz: Quiz) => () => {
  const { light, strong, mood, prop } = looks[quiz];
  // The ground comes before the figure, whose hips end at about 52 + 182 * 1.07 = 247, level with
  // the shadow at 246. The strong disc is painted after the figure and hides both paws: they land
  // at about 109 and 152 across and 215 down, inside its radius of 35. That makes the mascot seem
  // to hold the disc, so paws, disc and object have to move together.
  return (
    dot(140, 140, 124, light) +
    ground(140, 246, 176) +
    place(66, 52, 1.07, figure({ mood, left: [40, 152], right: [80, 152] })) +
    dot(131, 222, 35, strong) +
    place(131, 222, 1.05, prop) +
    sparkle(52, 82, 1.2, strong) +
    heart(226, 92, 1, strong, 12)
  );
};

export const quizSmallCard = (quiz: Quiz) => () => {
  const { light, strong, mood, prop } = looks[quiz];
  // The corners are square, so any rounding is up to the caller. The head takes 18 to 114 across,
  // and the object, about 40 wide here and centred on 110, overlaps its right side because it
  // comes later.
  return (
    card(0, 0, 144, 144, 0, strong) +
    dot(72, 60, 62, light, 0.35) +
    place(18, 6, 0.8, mascotHead(mood)) +
    place(110, 84, 0.9, prop)
  );
};

export const quizLargeCard = (quiz: Quiz) => () => {
  const { light, strong, mood, prop } = looks[quiz];
  // The two light discs share a centre, so where they overlap the tint adds up to 0.51 instead of
  // 0.3. The larger one, with radius 112 around y 96, runs past the top and bottom of the card,
  // and the view box has to cut it. The companion comes before the mascot, because their squares
  // overlap between 216 and 238 across and the mascot belongs in front. The object is about 66
  // wide at this scale and fills the left side.
  return (
    card(0, 0, 343, 160, 0, strong) +
    dot(206, 96, 112, light, 0.3) +
    dot(206, 96, 78, light, 0.3) +
    place(216, 58, 0.76, companion) +
    place(116, 34, 1.02, mascotHead(mood)) +
    place(64, 76, 1.5, prop) +
    sparkle(112, 26, 0.9, '#FFFFFF') +
    sparkle(306, 40, 1.2, '#FFFFFF')
  );
};

import { animalHead, type Animal } from './animalArt';
import { MASCOT_GRID, mascotHead } from './mascotArt';
import { paint } from './palette';
import {
  biscuit,
  bubble,
  card,
  dot,
  figure,
  ground,
  heart,
  magnifier,
  oval,
  place,
  shape,
  sparkle,
  stroke,
  verifiedSeal,
} from './parts';

/** Pictures in which the mascot and its friends act; each function draws one. */

const husky: Animal = {
  fur: '#7C8CA8',
  ear: 'pointed',
  innerEar: '#F7C6C6',
  marking: 'mask',
  mood: 'happy',
};
const rabbit: Animal = {
  fur: '#FBE3DE',
  ear: 'lop',
  earColor: '#F3CFC8',
  innerEar: '#F7B9BE',
  marking: 'plain',
  muzzle: '#FFFFFF',
  mood: 'happy',
};
const cat: Animal = {
  fur: '#B9BBC7',
  ear: 'cat',
  innerEar: '#F7B9BE',
  marking: 'stripes',
  markColor: '#6D7080',
  muzzle: '#FFFFFF',
  mood: 'wink',
};

/** A friend of the mascot down to the hips, on the same ground as `figure`. */
const friend = (animal: Animal, body: string, limb: string) =>
  shape('M36 94C20 116 15 150 18 182H102C105 150 100 116 84 94Z', body) +
  shape('M44 100C38 126 37 158 40 182H80C83 158 82 126 76 100Z', '#FFFFFF', 0.8) +
  animalHead(animal) +
  stroke('M31 122Q16 144 32 160M89 122Q104 144 88 160', limb, 17);

const backdrop = (cx: number, cy: number, r: number) => dot(cx, cy, r, paint.mist);

const confetti = (points: readonly (readonly [number, number, number])[]) => {
  const colors = [paint.pink, paint.sun, paint.mint, paint.sky, paint.lightPurple];
  return points
    .map(([x, y, turn], index) =>
      place(x, y, 1, card(-5, -2.5, 10, 5, 2, colors[index % colors.length] ?? paint.sun), turn),
    )
    .join('');
};

const cloud = (x: number, y: number, scale: number, color = '#FFFFFF') =>
  place(x, y, scale, shape('M0 24a13 13 0 0 1 12-18 20 20 0 0 1 37-3 15 15 0 0 1 17 21z', color));

const hardHat =
  shape('M20 45C20 15 38 5 60 5S100 15 100 45Z', paint.sun) +
  shape('M52 3h16v32H52z', '#F2B72E') +
  card(10, 41, 100, 9, 4.5, '#F2B72E');

const wrench = (x: number, y: number, scale: number, turn: number) =>
  place(
    x,
    y,
    scale,
    stroke('M0 30V-8', '#8B93A7', 11) + stroke('M-11-26C-14-12-8-8 0-8S14-12 11-26', '#8B93A7', 9),
    turn,
  );

const photoCard = (x: number, y: number, turn: number, color: string, face: string) =>
  place(
    x,
    y,
    1,
    card(-36, -48, 72, 96, 11, '#FFFFFF') +
      card(-30, -42, 60, 66, 8, color) +
      place(-25, -35, 0.42, face) +
      card(-24, 31, 32, 7, 3.5, '#E3DDF2'),
    turn,
  );

export const winking = () =>
  ground(72, 176, 120) +
  place(10, 0, 0.97, figure({ mood: 'wink', left: [30, 158], right: [104, 92], tail: false })) +
  heart(128, 66, 1.1, paint.pink, 14) +
  heart(138, 44, 0.6, paint.lilac, -8);

export const surprised = () =>
  ground(68, 164, 110) +
  place(10, 2, 0.9, figure({ mood: 'surprised', left: [20, 94], right: [100, 94], tail: false }));

export const searching = (tone: 'color' | 'grey') => () => {
  const rim = tone === 'grey' ? '#8F8D97' : paint.purple;
  return (
    (tone === 'grey' ? dot(100, 100, 92, '#F4F4F6') : backdrop(100, 100, 92)) +
    ground(98, 184, 120, tone) +
    place(36, 12, 0.95, figure({ mood: 'neutral', tone, left: [34, 158], right: [112, 100] })) +
    magnifier(116, 76, 1.05, rim, tone === 'grey' ? '#FFFFFF' : '#DDF2FF') +
    dot(115, 77, 10, tone === 'grey' ? '#55535C' : paint.ink) +
    dot(119, 73, 3.5, '#FFFFFF') +
    (tone === 'grey'
      ? ''
      : heart(30, 56, 1, paint.pink, -12) +
        heart(172, 120, 0.8, paint.lightPurple, 12) +
        sparkle(158, 34, 0.9))
  );
};

export const verified = () =>
  ground(68, 100, 90) + place(17, 2, 0.84, mascotHead('proud')) + verifiedSeal(108, 78, 1.25);

export const goodbye = () =>
  shape('M0 140V96Q90 62 190 84T375 78V140Z', paint.mist) +
  cloud(28, 24, 0.9, paint.mist) +
  cloud(288, 14, 1, paint.mist) +
  card(232, 88, 58, 44, 9, paint.purple) +
  stroke('M250 88v-9h22v9', paint.deepPurple, 5) +
  stroke('M232 106h58', paint.lilac, 4) +
  heart(261, 118, 0.6, paint.sun) +
  place(130, 6, 0.74, figure({ mood: 'crying', left: [4, 78], right: [88, 158] })) +
  shape('M127 58l-20-12 2 22z', '#FFFFFF');

export const peeking = () =>
  place(18, 6, 0.9, mascotHead('excited')) +
  oval(30, 80, 13, 12, '#5A2B45') +
  oval(114, 80, 13, 12, '#5A2B45') +
  biscuit(128, 24, 0.7, 14);

export const twoFriends = () =>
  ground(110, 172, 200) +
  place(8, 34, 0.76, friend({ ...husky, mood: 'happy' }, '#7C8CA8', '#5D6C88')) +
  place(108, 34, 0.76, figure({ mood: 'proud', tail: false })) +
  bubble(58, 20, 0.56, paint.mist, heart(0, 1, 1.2)) +
  place(
    160,
    20,
    1,
    bubble(0, 0, 0.56, paint.purple, stroke('M-16 0h0M0 0h0M16 0h0', '#FFFFFF', 9)),
  );

export const maintenance = () =>
  ground(60, 114, 84) +
  place(14, 14, 0.76, mascotHead('neutral') + hardHat) +
  wrench(101, 90, 0.62, 32) +
  sparkle(14, 30, 0.6, paint.lilac) +
  sparkle(108, 22, 0.8, paint.lilac);

export const forceUpdate = () =>
  shape('M0 140V72Q95 34 188 56T375 50V140Z', paint.mist) +
  cloud(14, 20, 0.9, paint.mist) +
  cloud(306, 12, 0.9, paint.mist) +
  place(48, 60, 0.74, animalHead(rabbit)) +
  place(240, 60, 0.74, animalHead(husky)) +
  place(136, 50, 0.86, mascotHead('excited')) +
  dot(187, 27, 22, paint.purple) +
  stroke('M187 37V17M178 25l9-9 9 9', '#FFFFFF', 5) +
  sparkle(128, 34, 0.8) +
  sparkle(246, 30, 0.8);

const giftBox = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    card(-44, -8, 88, 58, 7, paint.purple) +
      card(-8, -8, 16, 58, 0, paint.sun) +
      card(-51, -24, 102, 20, 6, paint.deepPurple) +
      card(-9, -24, 18, 20, 0, paint.sun),
  );

export const welcomeBiscuit = () =>
  backdrop(120, 96, 84) +
  ground(120, 170, 150) +
  place(62, 14, 0.86, figure({ mood: 'excited', left: [6, 84], right: [114, 84], tail: false })) +
  giftBox(114, 125, 0.94) +
  biscuit(46, 66, 0.95, -14) +
  biscuit(190, 62, 1.1, 12) +
  biscuit(28, 122, 0.62, 10) +
  biscuit(206, 120, 0.68, -8) +
  sparkle(70, 28, 0.8) +
  sparkle(168, 22, 0.7) +
  heart(216, 90, 0.6);

export const recommendationsDone = () =>
  backdrop(140, 140, 118) +
  ground(140, 242, 190) +
  photoCard(68, 150, -14, '#FFD9C9', animalHead(rabbit)) +
  photoCard(214, 150, 14, '#CFE3F7', animalHead(cat)) +
  place(78, 58, 1.02, figure({ mood: 'sleepy', left: [46, 156], right: [74, 156], tail: false })) +
  shape('M196 40a24 24 0 1 0 22 36 20 20 0 0 1-22-36z', paint.sun) +
  stroke('M76 60h12l-12 13h12', paint.lightPurple, 4.5) +
  stroke('M56 36h9l-9 10h9', paint.lilac, 3.8) +
  sparkle(236, 66, 0.7, paint.lilac);

export const productUpdate = () =>
  backdrop(140, 100, 92) +
  ground(140, 188, 150) +
  place(72, 20, 0.9, figure({ mood: 'excited', left: [34, 158], right: [112, 92], tail: true })) +
  place(
    186,
    96,
    1,
    shape('M-12-10 30-28V28L-12 10Z', paint.purple) +
      card(-24, -11, 16, 22, 5, paint.deepPurple) +
      oval(30, 0, 6, 28, paint.lilac),
    -14,
  ) +
  stroke('M232 66l12-8M238 88h15M232 108l12 7', paint.sun, 5) +
  sparkle(48, 46, 1) +
  heart(40, 116, 0.8);

export const completedQuiz = () =>
  backdrop(140, 140, 122) +
  ground(140, 246, 170) +
  confetti([
    [52, 74, 24],
    [80, 40, -30],
    [124, 24, 12],
    [186, 34, -18],
    [226, 70, 36],
    [244, 122, -12],
    [36, 128, 60],
  ]) +
  place(
    74,
    56,
    1.06,
    figure({
      mood: 'happy',
      left: [36, 150],
      right: [84, 150],
      held:
        card(27, 112, 66, 64, 8, paint.purple) +
        card(33, 120, 54, 56, 5, '#FFFFFF') +
        card(47, 106, 26, 12, 5, paint.sun) +
        stroke('m41 133 4 4 7-8M41 151l4 4 7-8', paint.mint, 3.6) +
        stroke('M59 134h20M59 152h20', '#DCD4F0', 4.5),
    }),
  );

export const sunglasses =
  card(24, 56, 32, 21, 9, paint.ink) +
  card(64, 56, 32, 21, 9, paint.ink) +
  stroke('M54 62q6-4 12 0', paint.ink, 5) +
  stroke('M32 62l7 0M72 62h7', '#FFFFFF', 3, 0.7);

export const anonymousTalk = () =>
  bubble(74, 66, 1.15, '#FFFFFF', stroke('M-22-4H22M-22 9H6', '#D9D2EC', 6)) +
  bubble(304, 58, 1.05, paint.purple, heart(0, 1, 1.5, '#FFFFFF')) +
  bubble(196, 34, 0.8, paint.sun, stroke('M-16 1h0M0 1h0M16 1h0', '#FFFFFF', 9)) +
  place(58, 112, 0.9, animalHead(cat) + sunglasses) +
  place(214, 112, 0.9, animalHead(husky) + sunglasses) +
  place(132, 94, 0.98, mascotHead('proud') + sunglasses);

export const preferenceTest = () =>
  heart(25, 27, 2, paint.pink) +
  place(
    44,
    23,
    1,
    card(-15, -3, 30, 25, 6, paint.purple) +
      stroke('M-8-4v-7a8 8 0 0 1 16 0v7', paint.deepPurple, 4.5) +
      heart(0, 10, 0.62, '#FFFFFF'),
  ) +
  sparkle(63, 10, 0.5);

export const blockContacts = () =>
  place(14, 8, 0.88, mascotHead('wink')) +
  place(
    102,
    82,
    1,
    shape('M0-30 27-20V0C27 17 15 28 0 34-15 28-27 17-27 0V-20Z', paint.purple) +
      shape('M0-30 27-20V0C27 17 15 28 0 34Z', paint.lightPurple) +
      stroke('M-9-8 9 10M9-8-9 10', '#FFFFFF', 5.5),
  );

const bell = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    stroke('M-3.5 13.5a4 4 0 0 0 7 0', paint.deepPurple, 3) +
      shape(
        'M0-14c6.6 0 10.5 4.8 10.5 11v5.5l3 5.5c.6 1-.1 2-1.2 2H-12.3c-1.1 0-1.8-1-1.2-2l3-5.5V-3c0-6.2 3.9-11 10.5-11z',
        paint.purple,
      ) +
      dot(10, -11, 6, paint.pink),
  );

export const bellGuide = () => dot(24, 24, 24, paint.mist) + bell(24, 24, 1);

export const communityBellGuide = () =>
  place(0, 3, 0.37, mascotHead('happy')) + dot(36, 36, 12, '#FFFFFF') + bell(36, 36, 0.64);

export const nearbyPermission = () =>
  card(0, 0, 375, 230, 0, '#E6F2E3') +
  shape('M0 150Q80 120 150 150T290 140 375 160V230H0Z', '#CFE6F5') +
  stroke('M-10 70 130 100 230 40 390 66M130 100 170 240M230 40 290 240', '#FFFFFF', 15) +
  dot(188, 118, 78, paint.purple, 0.09) +
  dot(188, 118, 52, paint.purple, 0.12) +
  pinWith(188, 162, 1.35, mascotHead('happy')) +
  pinWith(72, 120, 0.76, animalHead(rabbit), paint.pink) +
  pinWith(312, 126, 0.8, animalHead(husky), paint.mint);

function pinWith(x: number, y: number, scale: number, face: string, color: string = paint.purple) {
  return place(
    x,
    y,
    scale,
    oval(0, 2, 15, 4, paint.ink, 0.15) +
      shape('M0 0C-20-18-36-34-36-56A36 36 0 0 1 36-56C36-34 20-18 0 0Z', color) +
      dot(0, -56, 29, '#FFFFFF') +
      place(-24, -81, 48 / MASCOT_GRID, face),
  );
}

const earning = (cards: string, badge: string) =>
  oval(187, 178, 130, 9, paint.ink, 0.08) +
  cards +
  badge +
  biscuit(300, 66, 1.15, 12) +
  biscuit(326, 120, 0.7, -10) +
  biscuit(62, 118, 0.85, -12) +
  sparkle(54, 62, 0.9) +
  sparkle(276, 30, 0.7);

const raterCards = (left: string, right: string) =>
  place(142, 94, 1.35, photoCard(0, 0, -9, '#FFD9C9', left)) +
  place(226, 98, 1.35, photoCard(0, 0, 9, '#CFE3F7', right));

/** Men earn by rating up or down, women by giving stars. */
export const earningMan = () =>
  earning(
    raterCards(animalHead(rabbit), animalHead(cat)),
    dot(184, 158, 25, paint.purple) +
      place(
        170,
        144,
        1.15,
        shape(
          'M7.2 10.6 11 3.5c1.5 0 2.7 1.2 2.7 2.7v3h4.8a2 2 0 0 1 2 2.3l-1 6.6a2 2 0 0 1-2 1.7H7.2zM2.8 10.6h2.8v9.2H2.8z',
          '#FFFFFF',
        ),
      ),
  );

const star = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    scale,
    `<path d="M0-9 2.7-3.5 8.8-2.7 4.4 1.6 5.4 7.6 0 4.8-5.4 7.6-4.4 1.6-8.8-2.7-2.7-3.5Z" fill="${paint.sun}" stroke="${paint.sun}" stroke-width="2" stroke-linejoin="round"/>`,
  );

export const earningWoman = () =>
  earning(
    raterCards(animalHead(husky), mascotHead('wink')),
    card(112, 140, 150, 38, 19, paint.purple) +
      [136, 161, 187, 212, 238].map((x) => star(x, 159, 1.05)).join(''),
  );

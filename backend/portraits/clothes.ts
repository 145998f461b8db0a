import type { Gender } from './person';
import type { Random } from './random';
import { circle, fill, line, mirrored, path, shade } from './shapes';

const COLORS = [
  '#F4EFE6',
  '#2F3E5C',
  '#D9A7A0',
  '#8FA58B',
  '#4B4A52',
  '#C8553D',
  '#B9C7DB',
  '#7A5C8E',
  '#E6C789',
  '#FFFFFF',
  '#5B7F95',
  '#A9745B',
] as const;

const WOMAN_CLOTHES = [
  'tee',
  'knit',
  'blouse',
  'cardigan',
  'squareNeck',
  'jacket',
  'hoodie',
] as const;
const MAN_CLOTHES = ['tee', 'knit', 'shirt', 'jacket', 'hoodie', 'overshirt'] as const;

/** Shoulders and chest below a neck whose base lies at height 232. */
export function torso(half: number, neck: number, neckline: number): string {
  return path(
    ...['M', -neck, 214, 'C', -neck - 30, 246, -half + 50, 252, -half + 12, 292],
    ...['C', -half - 22, 340, -half - 34, 480, -half - 44, 760, 'L', half + 44, 760],
    ...[
      'C',
      half + 34,
      480,
      half + 22,
      340,
      half - 12,
      292,
      'C',
      half - 50,
      252,
      neck + 30,
      246,
      neck,
      214,
    ],
    ...['Q', 0, neckline, -neck, 214, 'Z'],
  );
}

const seams = (half: number, color: string) =>
  mirrored(
    line(
      path('M', half - 42, 420, 'Q', half - 34, 560, half - 40, 760),
      shade(color, -0.22),
      4,
      0.6,
    ),
  );

const knitCollar = (color: string) =>
  fill('M-62 170Q0 204 62 170L70 232Q0 268-70 232Z', shade(color, -0.06)) +
  [-40, -14, 14, 40]
    .map((x) => line(`M${x} 196l${x * 0.08} 40`, shade(color, -0.2), 3, 0.5))
    .join('');

export type Clothes = {
  kind: (typeof WOMAN_CLOTHES)[number] | (typeof MAN_CLOTHES)[number];
  color: string;
};

export function drawClothes(gender: Gender, skin: string, random: Random): string {
  const kind = gender === 'F' ? random.pick(WOMAN_CLOTHES) : random.pick(MAN_CLOTHES);
  return drawChosenClothes(gender, skin, { kind, color: random.pick(COLORS) });
}

export function drawChosenClothes(gender: Gender, skin: string, { kind, color }: Clothes): string {
  const isWoman = gender === 'F';
  const half = isWoman ? 186 : 222;
  const neck = isWoman ? 50 : 62;
  const inner = color === '#FFFFFF' || color === '#F4EFE6' ? '#3C3A42' : '#FBF8F2';
  const dark = shade(color, -0.16);
  const body = fill(torso(half, neck + 12, 296), color) + seams(half, color);
  const opened = (under: string) =>
    fill(torso(half, neck + 10, 286), under) +
    mirrored(
      fill(
        path(
          'M',
          neck + 4,
          210,
          'C',
          neck + 36,
          246,
          half - 50,
          252,
          half - 12,
          292,
          'C',
          half + 22,
          340,
          half + 34,
          480,
          half + 44,
          760,
          'L',
          62,
          760,
          'C',
          70,
          560,
          64,
          380,
          neck + 4,
          210,
          'Z',
        ),
        color,
      ),
    );

  switch (kind) {
    case 'tee': {
      const rim = neck + 12;
      return (
        body +
        fill(
          path(
            'M',
            -rim,
            214,
            'Q',
            0,
            297,
            rim,
            214,
            'L',
            rim + 3,
            220,
            'Q',
            0,
            318,
            -rim - 3,
            220,
            'Z',
          ),
          dark,
        )
      );
    }
    case 'knit':
      return fill(torso(half, neck + 8, 250), color) + seams(half, color) + knitCollar(color);
    case 'hoodie':
      return (
        body +
        line(
          path(
            'M',
            -neck - 16,
            204,
            'C',
            -neck - 22,
            262,
            -40,
            300,
            0,
            300,
            'C',
            40,
            300,
            neck + 22,
            262,
            neck + 16,
            204,
          ),
          dark,
          40,
        ) +
        line(
          path(
            'M',
            -neck - 2,
            216,
            'C',
            -neck,
            262,
            -30,
            286,
            0,
            286,
            'C',
            30,
            286,
            neck,
            262,
            neck + 2,
            216,
          ),
          shade(color, -0.3),
          5,
          0.5,
        ) +
        mirrored(line('M30 316q4 40-2 84', inner, 6))
      );
    case 'blouse':
    case 'shirt':
      return (
        fill(torso(half, neck + 10, 330), color) +
        seams(half, color) +
        line('M0 276V760', dark, 4, 0.7) +
        [330, 410, 490].map((y) => circle(10, y, 5, dark)).join('') +
        mirrored(
          fill(
            path(
              'M',
              neck + 2,
              192,
              'Q',
              neck + 26,
              212,
              neck + 22,
              240,
              'L',
              50,
              300,
              'L',
              0,
              276,
              'Q',
              neck - 6,
              250,
              neck + 2,
              192,
              'Z',
            ),
            shade(color, color === '#FFFFFF' ? -0.06 : 0.16),
          ),
        )
      );
    case 'cardigan':
      return (
        opened(inner) +
        mirrored(line(path('M', neck + 8, 214, 'C', 66, 380, 70, 560, 62, 760), dark, 9)) +
        [420, 500].map((y) => circle(84, y, 8, shade(color, 0.4))).join('')
      );
    case 'overshirt':
    case 'jacket':
      return (
        opened(inner) +
        mirrored(
          fill(
            path(
              'M',
              neck - 2,
              196,
              'C',
              neck + 30,
              220,
              neck + 54,
              260,
              neck + 62,
              330,
              'L',
              neck + 34,
              344,
              'L',
              neck + 44,
              372,
              'L',
              66,
              470,
              'C',
              64,
              380,
              neck + 4,
              280,
              neck - 2,
              196,
              'Z',
            ),
            dark,
          ),
        )
      );
    case 'squareNeck':
      return (
        body +
        fill('M-44 170Q-50 232-98 246L-90 344Q0 354 90 344L98 246Q50 232 44 170Z', skin) +
        fill('M-44 110L-45 166Q0 226 45 166L44 110Z', shade(skin, -0.17)) +
        mirrored(line('M30 262q16 10 40 6', shade(skin, -0.18), 4, 0.6))
      );
  }
}

export function drawNeck(gender: Gender, skin: string): string {
  const half = gender === 'F' ? 44 : 56;
  return (
    fill(
      path(
        'M',
        -half,
        90,
        'L',
        -half - 2,
        200,
        'Q',
        -half - 10,
        232,
        -half - 40,
        244,
        'Q',
        0,
        350,
        half + 40,
        244,
        'Q',
        half + 10,
        232,
        half + 2,
        200,
        'L',
        half,
        90,
        'Z',
      ),
      skin,
    ) +
    // The chin throws a soft shadow on the neck.
    fill(
      path('M', -half, 110, 'L', -half - 1, 166, 'Q', 0, 226, half + 1, 166, 'L', half, 110, 'Z'),
      shade(skin, -0.17),
    )
  );
}

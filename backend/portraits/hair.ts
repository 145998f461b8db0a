import type { HairStyle, Person } from './person';
import { circle, fill, group, line, mirrored, path, shade } from './shapes';

/** Hair lies in three layers: behind the body, over the face and over the clothes. */
type Hair = { back: string; front: string; over: string };

type Frame = {
  color: string;
  dark: string;
  light: string;
  /** Half the width of the hair at the temples. */
  side: number;
  top: number;
};

/** The outer line of the hair from the left end over the crown to the right end. */
const crown = ({ side, top }: Frame, leftEnd: number, rightEnd = leftEnd) =>
  path(
    ...['M', -side, leftEnd, 'C', -side - 9, -118, -side * 0.72, top, 0, top],
    ...['C', side * 0.72, top, side + 9, -118, side, rightEnd],
  );

const shine = (frame: Frame) =>
  line(
    path('M', -frame.side * 0.66, -118, 'Q', -frame.side * 0.42, -160, -12, -167),
    frame.light,
    9,
    0.3,
  ) +
  line(
    path('M', frame.side * 0.72, -104, 'Q', frame.side * 0.6, -136, frame.side * 0.42, -148),
    frame.light,
    7,
    0.22,
  );

const strand = (d: string, frame: Frame, width = 3) => line(d, frame.dark, width, 0.45);

/** Parted in the middle, falling past both temples. */
const curtain = (frame: Frame, end: number, reach = 18) => {
  const s = frame.side;
  return (
    fill(
      `${crown(frame, end)}${path('C', s - reach, end - 50, s - 24, -34, 62, -74, 'Q', 22, -98, 2, -132, 'Q', -22, -98, -62, -74, 'C', -s + 24, -34, -s + reach, end - 50, -s, end, 'Z')}`,
      frame.color,
    ) +
    strand(path('M', 2, -132, 'Q', 0, -160, 0, frame.top + 4), frame, 3.5) +
    mirrored(strand(path('M', 14, -140, 'Q', 74, -116, s - 16, -34), frame)) +
    shine(frame)
  );
};

/** Parted on the right, sweeping over the forehead to the left. */
const swept = (frame: Frame, end: number, reach = 16) => {
  const s = frame.side;
  return (
    fill(
      `${crown(frame, end)}${path('C', s - reach, end - 40, s - 16, -50, 74, -92, 'Q', 58, -112, 46, -134, 'Q', 20, -84, -44, -66, 'Q', -s + 26, -54, -s + 17, -8, 'Q', -s + reach, end - 30, -s, end, 'Z')}`,
      frame.color,
    ) +
    strand(path('M', 46, -134, 'Q', 38, -160, 26, frame.top + 6), frame, 3.5) +
    strand(path('M', 34, -140, 'Q', -22, -104, -s + 24, -52), frame) +
    shine(frame)
  );
};

/** A full fringe down to the brows. */
const fringe = (frame: Frame, end: number, hem = -46) => {
  const s = frame.side;
  return (
    fill(
      `${crown(frame, end)}${path('C', s - 12, end - 40, s - 22, -6, s - 26, hem + 4, 'Q', 46, hem - 8, 0, hem - 4, 'Q', -46, hem - 8, -s + 26, hem + 4, 'C', -s + 22, -6, -s + 12, end - 40, -s, end, 'Z')}`,
      frame.color,
    ) +
    [-62, -34, -8, 20, 48, 70]
      .map((x) => strand(path('M', x, hem - 6, 'Q', x * 0.94, -100, x * 0.6, -136), frame))
      .join('') +
    shine(frame)
  );
};

const curls = (points: readonly (readonly [number, number, number])[], color: string) =>
  points.map(([x, y, r]) => circle(x, y, r, color)).join('');

const longBack = (frame: Frame, end: number) => {
  const s = frame.side;
  return fill(
    path(
      ...['M', -s * 0.8, -100, 'C', -s - 16, 20, -s - 22, end - 120, -s - 16, end],
      ...['Q', 0, end + 26, s + 16, end],
      ...['C', s + 22, end - 120, s + 16, 20, s * 0.8, -100, 'Z'],
    ),
    frame.dark,
  );
};

const longLock = (frame: Frame, end: number) => {
  const s = frame.side;
  return (
    fill(
      path(
        ...['M', s - 12, -20, 'C', s + 4, 60, s - 26, 170, s - 40, end - 26],
        ...['Q', s - 14, end + 14, s + 22, end - 6],
        ...['C', s + 30, 170, s + 16, 0, s * 0.8, -100, 'Z'],
      ),
      frame.color,
    ) + strand(path('M', s, 30, 'C', s + 8, 120, s - 4, 200, s - 12, end - 20), frame)
  );
};

const wavyLock = (frame: Frame, end: number) => {
  const s = frame.side;
  return (
    fill(
      path(
        ...['M', s - 12, -20, 'C', s + 6, 40, s - 34, 92, s - 22, 150],
        ...[
          'C',
          s - 12,
          200,
          s - 56,
          230,
          s - 40,
          end,
          'C',
          s - 10,
          end + 26,
          s + 20,
          end + 14,
          s + 26,
          end - 20,
        ],
        ...[
          'C',
          s + 52,
          end - 70,
          s + 22,
          190,
          s + 34,
          140,
          'C',
          s + 40,
          80,
          s + 14,
          0,
          s * 0.8,
          -100,
          'Z',
        ],
      ),
      frame.color,
    ) +
    strand(
      path(
        'M',
        s + 4,
        30,
        'C',
        s + 18,
        90,
        s - 4,
        130,
        s + 8,
        180,
        'C',
        s + 16,
        220,
        s - 10,
        250,
        s,
        end,
      ),
      frame,
    )
  );
};

const shortSides = (frame: Frame, end: number) => {
  const s = frame.side;
  return mirrored(
    fill(
      path(
        'M',
        s - 1,
        -80,
        'L',
        s - 1,
        end - 14,
        'Q',
        s - 6,
        end + 2,
        s - 14,
        end,
        'Q',
        s - 16,
        -30,
        s - 30,
        -74,
        'Z',
      ),
      frame.dark,
    ),
  );
};

const styles: Record<HairStyle, (frame: Frame) => Hair> = {
  longStraight: (frame) => ({
    back: longBack(frame, 330),
    front: curtain(frame, 40),
    over: mirrored(longLock(frame, 350)),
  }),
  bob: (frame) => {
    const s = frame.side;
    return {
      back: fill(
        path(
          'M',
          -s,
          -60,
          'C',
          -s - 24,
          40,
          -s - 22,
          120,
          -s + 6,
          166,
          'Q',
          0,
          190,
          s - 6,
          166,
          'C',
          s + 22,
          120,
          s + 24,
          40,
          s,
          -60,
          'Z',
        ),
        frame.dark,
      ),
      front:
        fringe(frame, 30) +
        mirrored(
          fill(
            path(
              'M',
              s - 20,
              -40,
              'C',
              s - 12,
              40,
              s - 18,
              100,
              s - 38,
              148,
              'Q',
              s - 4,
              166,
              s + 10,
              128,
              'C',
              s + 22,
              70,
              s + 10,
              -10,
              s * 0.84,
              -96,
              'Z',
            ),
            frame.color,
          ),
        ),
      over: '',
    };
  },
  longWavy: (frame) => ({
    back: longBack(frame, 290),
    front: swept(frame, 40),
    over: mirrored(wavyLock(frame, 310)),
  }),
  bun: (frame) => {
    const s = frame.side - 6;
    const tight = { ...frame, side: s, top: frame.top + 10 };
    return {
      back:
        circle(0, frame.top - 26, 52, frame.color) +
        line(
          path('M', -34, frame.top - 40, 'Q', 0, frame.top - 70, 32, frame.top - 34),
          frame.light,
          7,
          0.28,
        ),
      front:
        curtain(tight, -6, 8) +
        mirrored(line(path('M', s - 8, -20, 'Q', s + 6, 50, s - 12, 92), frame.color, 7)),
      over: '',
    };
  },
  layered: (frame) => {
    const s = frame.side;
    return {
      back: fill(
        path(
          'M',
          -s,
          -60,
          'C',
          -s - 20,
          60,
          -s - 4,
          130,
          -s - 34,
          216,
          'Q',
          -s + 40,
          236,
          0,
          220,
          'Q',
          s - 40,
          236,
          s + 34,
          216,
          'C',
          s + 4,
          130,
          s + 20,
          60,
          s,
          -60,
          'Z',
        ),
        frame.dark,
      ),
      front:
        curtain(frame, 36) +
        [-40, -16, 10, 34]
          .map((x) =>
            line(path('M', x * 0.6, -134, 'Q', x * 0.9, -96, x * 1.15, -56), frame.color, 7),
          )
          .join(''),
      over: mirrored(
        fill(
          path(
            'M',
            s - 14,
            -40,
            'C',
            s + 4,
            40,
            s - 24,
            120,
            s - 30,
            180,
            'Q',
            s + 6,
            226,
            s + 38,
            204,
            'C',
            s + 8,
            160,
            s + 18,
            10,
            s * 0.84,
            -96,
            'Z',
          ),
          frame.color,
        ),
      ),
    };
  },
  ponytail: (frame) => {
    const s = frame.side - 6;
    const tight = { ...frame, side: s, top: frame.top + 8 };
    return {
      back: fill('M-82 30C-92 120-40 176 70 176 112 168 96 80 84 30Z', frame.dark),
      front:
        swept(tight, -4, 6) +
        line(path('M', -s + 12, -24, 'Q', -s - 4, 30, -s + 14, 78), frame.color, 7),
      over:
        fill(
          'M56 142C92 128 132 170 130 232 128 290 112 330 84 372 60 342 58 296 66 250 74 206 70 172 56 142Z',
          frame.color,
        ) +
        strand('M84 160C108 200 108 270 88 340', frame) +
        line('M62 168Q84 146 106 160', '#F3C4D2', 13),
    };
  },
  short: (frame) => {
    const s = frame.side - 4;
    return {
      back: fill(
        path(
          'M',
          -s,
          -60,
          'C',
          -s - 12,
          20,
          -s - 4,
          90,
          -s + 24,
          140,
          'L',
          s - 24,
          140,
          'C',
          s + 4,
          90,
          s + 12,
          20,
          s,
          -60,
          'Z',
        ),
        frame.dark,
      ),
      front:
        swept({ ...frame, side: s }, 24, 14) +
        mirrored(
          fill(
            path(
              'M',
              s - 18,
              -30,
              'C',
              s - 10,
              20,
              s - 16,
              50,
              s - 30,
              82,
              'Q',
              s + 6,
              84,
              s + 6,
              30,
              'L',
              s,
              -50,
              'Z',
            ),
            frame.color,
          ),
        ),
      over: '',
    };
  },
  curly: (frame) => {
    const s = frame.side;
    const side = [
      [s + 4, -60, 34],
      [s + 14, -14, 36],
      [s + 20, 36, 38],
      [s + 22, 88, 40],
      [s + 14, 138, 40],
      [s - 8, 176, 36],
    ] as const;
    return {
      back:
        mirrored(curls(side, frame.dark)) +
        fill(path('M', -s, -60, 'L', -s, 170, 'L', s, 170, 'L', s, -60, 'Z'), frame.dark),
      front:
        curls(
          [
            [-78, -142, 36],
            [-34, -168, 38],
            [18, -172, 38],
            [66, -150, 36],
            [98, -110, 32],
            [-106, -104, 32],
          ],
          frame.color,
        ) + curtain(frame, 24),
      over: mirrored(
        curls(
          [
            [s + 16, 10, 24],
            [s + 20, 50, 26],
            [s + 20, 94, 27],
            [s + 10, 138, 26],
          ],
          frame.color,
        ),
      ),
    };
  },
  halfUp: (frame) => ({
    back:
      longBack(frame, 270) +
      mirrored(fill('M0-196C20-232 70-236 74-206 76-184 34-180 0-190Z', '#F0A9BD')) +
      circle(0, -198, 13, '#E28AA4'),
    front: fringe(frame, 40, -52),
    over: mirrored(longLock(frame, 290)),
  }),

  comma: (frame) => {
    const s = frame.side;
    return {
      back: '',
      front:
        shortSides(frame, 10) +
        fill(
          `${crown(frame, -56)}${path('Q', s - 14, -76, 78, -92, 'Q', 62, -108, 50, -128, 'C', 34, -84, -6, -58, -50, -52, 'Q', -30, -64, -24, -78, 'Q', -66, -62, -s + 16, -34, 'Q', -s + 4, -40, -s, -56, 'Z')}`,
          frame.color,
        ) +
        strand(path('M', 42, -132, 'Q', 6, -94, -44, -62), frame) +
        strand(path('M', 28, -142, 'Q', -30, -116, -s + 18, -54), frame) +
        shine(frame),
      over: '',
    };
  },
  fringe: (frame) => {
    const s = frame.side;
    return {
      back: '',
      front:
        shortSides(frame, 12) +
        fill(
          `${crown(frame, -40)}${path('Q', s - 12, -44, s - 20, -62, 'L', 78, -50, 'L', 66, -64, 'L', 44, -46, 'L', 30, -62, 'L', 6, -44, 'L', -8, -62, 'L', -34, -46, 'L', -46, -62, 'L', -72, -48, 'L', -84, -64, 'Q', -s + 12, -44, -s, -40, 'Z')}`,
          frame.color,
        ) +
        [-60, -30, 2, 34, 62]
          .map((x) => strand(path('M', x, -64, 'Q', x * 0.9, -108, x * 0.5, -144), frame))
          .join('') +
        shine(frame),
      over: '',
    };
  },
  crop: (frame) => {
    const s = frame.side;
    return {
      back: '',
      front:
        shortSides(frame, 4) +
        fill(
          path(
            'M',
            -s,
            -60,
            'C',
            -s - 4,
            -110,
            -s + 12,
            -150,
            -70,
            -174,
            'L',
            -56,
            -190,
            'L',
            -34,
            -184,
            'L',
            -12,
            -204,
            'L',
            8,
            -190,
            'L',
            34,
            -204,
            'L',
            46,
            -188,
            'L',
            74,
            -186,
            'C',
            s - 8,
            -160,
            s + 6,
            -110,
            s,
            -60,
            'Q',
            s - 14,
            -82,
            84,
            -100,
            'Q',
            40,
            -120,
            0,
            -116,
            'Q',
            -46,
            -118,
            -84,
            -98,
            'Q',
            -s + 14,
            -82,
            -s,
            -60,
            'Z',
          ),
          frame.color,
        ) +
        [-52, -18, 16, 50]
          .map((x) => strand(path('M', x, -122, 'Q', x + 4, -150, x + 14, -172), frame))
          .join(''),
      over: '',
    };
  },
  curtain: (frame) => ({
    back: '',
    front: shortSides(frame, 18) + curtain({ ...frame, side: frame.side + 3 }, -12, 10),
    over: '',
  }),
  perm: (frame) => ({
    back: '',
    front:
      shortSides(frame, 10) +
      fill(
        `${crown({ ...frame, top: frame.top + 6 }, -50)}${path('Q', 60, -96, 0, -92, 'Q', -60, -96, -frame.side, -50, 'Z')}`,
        frame.color,
      ) +
      curls(
        [
          [-104, -84, 26],
          [-92, -126, 30],
          [-58, -158, 32],
          [-14, -172, 33],
          [32, -168, 32],
          [72, -146, 31],
          [100, -112, 28],
          [106, -74, 22],
          [-76, -80, 23],
          [-42, -74, 23],
          [-6, -78, 24],
          [30, -74, 23],
          [64, -82, 23],
        ],
        frame.color,
      ) +
      [
        [-62, -140],
        [-14, -154],
        [38, -148],
        [-84, -98],
        [-34, -104],
        [14, -108],
        [62, -112],
      ]
        .map(([x = 0, y = 0]) =>
          line(path('M', x - 12, y + 8, 'Q', x, y - 12, x + 13, y + 6), frame.light, 4, 0.28),
        )
        .join(''),
    over: '',
  }),
  sidePart: (frame) => {
    const s = frame.side;
    return {
      back: '',
      front:
        shortSides(frame, 6) +
        fill(
          path(
            'M',
            -s,
            -54,
            'C',
            -s - 6,
            -130,
            -s * 0.7,
            -196,
            -6,
            -202,
            'C',
            60,
            -206,
            s + 6,
            -140,
            s,
            -54,
            'Q',
            s - 14,
            -92,
            72,
            -112,
            'Q',
            60,
            -118,
            54,
            -134,
            'Q',
            10,
            -108,
            -56,
            -108,
            'Q',
            -s + 14,
            -92,
            -s,
            -54,
            'Z',
          ),
          frame.color,
        ) +
        strand(path('M', 54, -134, 'Q', 52, -158, 40, -180), frame, 3.5) +
        strand(path('M', 40, -140, 'Q', -10, -128, -76, -128), frame) +
        strand(path('M', 32, -158, 'Q', -20, -156, -84, -140), frame),
      over: '',
    };
  },
};

const OPEN_EARS: readonly HairStyle[] = [
  'bun',
  'ponytail',
  'comma',
  'fringe',
  'crop',
  'curtain',
  'perm',
  'sidePart',
];

export const showsEars = (style: HairStyle) => OPEN_EARS.includes(style);

export function drawHair(person: Person): Hair {
  const isWoman = person.gender === 'F';
  const frame: Frame = {
    color: person.hair,
    dark: shade(person.hair, -0.28),
    light: shade(person.hair, 0.5),
    side: person.cheek + (isWoman ? 12 : 7),
    top: isWoman ? -192 : -196,
  };
  const hair = styles[person.hairStyle](frame);
  const turned = (layer: string) =>
    person.partSide === 1 || layer === '' ? layer : group('scale(-1 1)', layer);
  return { back: turned(hair.back), front: turned(hair.front), over: turned(hair.over) };
}

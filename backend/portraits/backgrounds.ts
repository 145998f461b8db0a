import type { Country } from './person';
import type { Random } from './random';
import { box, circle, ellipse, fill, group, line, shade } from './shapes';

export const PLACES = [
  'cafe',
  'park',
  'sea',
  'home',
  'street',
  'mountain',
  'library',
  'night',
  'garden',
  'studio',
] as const;

type Place = (typeof PLACES)[number];

const sky = (top: string, bottom: string) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>` +
  box(0, 0, 900, 1200, 'url(#sky)');

const cloud = (x: number, y: number, scale: number) =>
  group(
    `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${scale})`,
    fill('M0 40a34 34 0 0 1 40-34 50 50 0 0 1 92-4 36 36 0 0 1 40 38z', '#FFFFFF', 0.75),
  );

const tree = (x: number, ground: number, height: number, leaf: string) =>
  box(x - 9, ground - height * 0.5, 18, height * 0.5, '#8C6A54', 6) +
  ellipse(x, ground - height * 0.72, height * 0.34, height * 0.38, leaf) +
  ellipse(
    x - height * 0.13,
    ground - height * 0.8,
    height * 0.16,
    height * 0.17,
    shade(leaf, 0.22),
    0.7,
  );

const plant = (x: number, y: number, scale: number) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    fill(
      'M0 0C-20-90-90-110-96-180-30-170 0-100 0 0 4-110 40-190 100-200 96-110 40-90 0 0Z',
      '#6E9A78',
    ) +
      fill('M0 0C-34-60-30-180 4-236 40-170 32-70 0 0Z', '#86B08C') +
      fill('M-52 0H52L38 96H-38Z', '#E2A07F'),
  );

const lamp = (x: number, drop: number) =>
  line(`M${x} 0V${drop}`, '#6B5146', 5) +
  fill(`M${x - 54} ${drop + 60}a54 60 0 0 1 108 0z`, '#4F6B63') +
  ellipse(x, drop + 61, 40, 9, '#FFE9B0');

const frame = (x: number, y: number, width: number, height: number, art: string) =>
  box(x, y, width, height, '#FFFFFF', 6) + box(x + 14, y + 14, width - 28, height - 28, art, 4);

const windowPane = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, '#FFFFFF', 10) +
  box(x + 14, y + 14, width - 28, height - 28, '#BFE0EE', 4) +
  fill(
    `M${x + 14} ${y + height - 120}q${width / 4}-70 ${width / 2 - 14} 0t${width / 2 - 14}-20v126h-${width - 28}z`,
    '#A4CFA5',
  ) +
  box(x + width / 2 - 6, y, 12, height, '#FFFFFF') +
  box(x, y + height / 2 - 6, width, 12, '#FFFFFF');

function shelf(y: number, random: Random): string {
  const colors = [
    '#C97B63',
    '#E3C08B',
    '#7E9C9A',
    '#56657F',
    '#D9A7A0',
    '#A98AAE',
    '#F1E4CF',
  ] as const;
  let books = '';
  let x = 26;
  while (x < 860) {
    const width = random.between(24, 46);
    const height = random.between(112, 164);
    books += box(x, y - height, width - 3, height, random.pick(colors), 3, 0.85);
    x += width + (random.chance(0.12) ? 44 : 0);
  }
  return books + box(0, y, 900, 20, '#A77F63');
}

const places: Record<Place, (random: Random, country: Country) => string> = {
  cafe: (random) => {
    const wall = random.pick(['#EBDCCB', '#DDE5DC', '#F0DFD0', '#E3D6E2']);
    return (
      box(0, 0, 900, 1200, wall) +
      windowPane(-60, 250, 330, 520) +
      box(660, 420, 260, 16, '#A77F63') +
      box(690, 340, 46, 80, '#FFFFFF', 8) +
      box(752, 360, 54, 60, '#E2A07F', 8) +
      box(820, 330, 40, 90, '#7E9C9A', 8) +
      box(660, 650, 260, 16, '#A77F63') +
      plant(770, 556, 0.9) +
      box(0, 860, 900, 340, shade(wall, -0.16)) +
      lamp(190, 70) +
      lamp(700, 110)
    );
  },
  park: (random) => {
    const leaf = random.pick(['#8DBF8A', '#F3B9C6', '#E8A868', '#79AE86', '#F6C8D2']);
    return (
      sky('#BFE2F2', '#F2F6E6') +
      cloud(90, 110, 1.1) +
      cloud(610, 60, 0.9) +
      fill('M0 700Q240 600 470 690T900 650V1200H0Z', '#B9D9A6') +
      tree(70, 800, 560, leaf) +
      tree(850, 790, 620, shade(leaf, -0.05)) +
      tree(690, 740, 300, shade(leaf, 0.12)) +
      tree(235, 735, 260, shade(leaf, 0.16)) +
      fill('M0 840Q400 760 900 850V1200H0Z', '#A3CB92')
    );
  },
  sea: (random) => {
    const [top, bottom] = random.pick<readonly [string, string]>([
      ['#8FD0F0', '#E8F7FB'],
      ['#F7A88B', '#FFE6C2'],
      ['#A9B7EE', '#FBD9DF'],
    ]);
    return (
      sky(top, bottom) +
      circle(random.between(120, 780), 210, 62, '#FFF6DC', 0.95) +
      cloud(60, 330, 1) +
      cloud(650, 260, 1.2) +
      box(0, 600, 900, 330, shade(top, -0.22)) +
      fill('M0 640q75-16 150 0t150 0 150 0 150 0 150 0 150 0v20H0Z', '#FFFFFF', 0.28) +
      fill('M0 742q90-18 180 0t180 0 180 0 180 0 180 0v22H0Z', '#FFFFFF', 0.28) +
      fill('M0 880Q220 840 460 884T900 866V1200H0Z', '#FFFFFF', 0.8) +
      fill('M0 904Q230 866 460 908T900 890V1200H0Z', '#F2DDB8')
    );
  },
  home: (random) => {
    const wall = random.pick(['#E9E3F4', '#F5E6DC', '#DDE9EA', '#F3EBD8']);
    return (
      box(0, 0, 900, 1200, wall) +
      frame(64, 150, 190, 250, random.pick(['#F3B29B', '#A9C4A4', '#9FB3D6'])) +
      circle(159, 270, 46, '#FFFFFF', 0.6) +
      windowPane(640, 110, 330, 470) +
      fill('M600 90h90c10 200-20 400-70 540h-40z', '#FFFFFF', 0.8) +
      plant(110, 830, 1.35) +
      fill('M0 900Q450 850 900 900V1200H0Z', shade(wall, -0.14))
    );
  },
  street: (random, country) => {
    const towers = [
      [0, 240, 190, '#E3B9A0'],
      [170, 400, 130, '#F2DCC0'],
      [640, 330, 130, '#C8D3DF'],
      [745, 190, 170, '#D99E8A'],
    ] as const;
    const buildings = towers
      .map(([x, y, width, color]) => {
        let windows = '';
        for (let row = y + 40; row < 860; row += 92) {
          for (let column = x + 24; column < x + width - 34; column += 54) {
            windows += box(
              column,
              row,
              32,
              50,
              random.chance(0.3) ? '#FFF0C4' : '#FFFFFF',
              4,
              0.65,
            );
          }
        }
        return box(x, y, width, 1000 - y, color, 8) + windows;
      })
      .join('');
    const landmark =
      country === 'KR'
        ? fill('M300 720Q450 560 600 720Z', '#A9C9A4') +
          box(443, 420, 14, 200, '#FFFFFF') +
          ellipse(450, 470, 34, 16, '#FFFFFF') +
          box(447, 350, 6, 80, '#E06A5A')
        : fill('M450 330 510 720H482L462 600H438L418 720H390Z', '#EE8468') +
          box(418, 520, 64, 16, '#FFFFFF');
    return (
      sky('#CFE6F3', '#FBF0E2') +
      cloud(300, 130, 1) +
      landmark +
      buildings +
      box(0, 900, 900, 300, '#C9C3C4') +
      tree(60, 960, 330, '#8DBF8A') +
      tree(850, 960, 350, '#8DBF8A')
    );
  },
  mountain: (random, country) => {
    const [top, bottom, far] = random.pick([
      ['#9CCBEC', '#F5F4EC', '#8FA9C9'],
      ['#F0A58E', '#FFE7C6', '#A98AAE'],
    ] as const);
    const peak =
      country === 'JP'
        ? fill('M-40 800Q270 640 400 330h100q130 310 440 470z', far) +
          fill(
            'M400 330h100q26 66 62 124l-46-22-30 40-36-44-40 44-28-40-44 22q36-58 62-124z',
            '#FFFFFF',
          )
        : fill('M-40 820 170 470l90 110 190-290 170 250 110-120 220 400z', far) +
          fill('M450 290l62 92-40-10-26 34-30-36-30 14z', '#FFFFFF', 0.8);
    return (
      sky(top, bottom) +
      circle(740, 200, 54, '#FFF8E2') +
      cloud(60, 190, 1.1) +
      peak +
      fill('M0 760Q220 640 460 760T900 720V1200H0Z', shade('#7FA88C', 0.1)) +
      fill('M0 880Q300 780 560 880T900 850V1200H0Z', '#6F9A7E')
    );
  },
  library: (random) =>
    box(0, 0, 900, 1200, '#E8D6C3') +
    [190, 400, 610, 820, 1030].map((y) => shelf(y, random)).join('') +
    box(0, 0, 900, 1200, '#FBEFE0', 0, 0.28),
  night: (random) => {
    const lights = ['#FFD98A', '#FF9F9F', '#9BD0FF', '#FFF2CC', '#C9A8FF'] as const;
    let glow = '';
    for (let index = 0; index < 34; index += 1) {
      glow += circle(
        random.between(0, 900),
        random.between(240, 900),
        random.between(14, 46),
        random.pick(lights),
        0.34,
      );
    }
    return (
      sky('#2A2B55', '#7A5C93') +
      fill(
        'M0 560h90v-120h110v170h80V500h70v130h230V470h90v150h70V400h120v140h40v660H0Z',
        '#24244A',
        0.7,
      ) +
      glow
    );
  },
  garden: (random) => {
    const flower = random.pick(['#F7A9B8', '#FFD27A', '#FFFFFF', '#B79BE8']);
    let blossoms = '';
    for (let index = 0; index < 46; index += 1) {
      const x = random.between(0, 900);
      const y = random.between(120, 1000);
      const size = random.between(10, 22);
      blossoms +=
        circle(x - size * 0.6, y, size * 0.7, flower, 0.9) +
        circle(x + size * 0.6, y, size * 0.7, flower, 0.9) +
        circle(x, y - size * 0.7, size * 0.7, flower, 0.9) +
        circle(x, y + size * 0.6, size * 0.7, flower, 0.9) +
        circle(x, y, size * 0.42, '#F2B84B');
    }
    return (
      sky('#CFE9DA', '#9CC7A0') +
      fill('M0 200Q120 60 260 190T520 150 760 200 900 130V1200H0Z', '#86B78D') +
      fill('M0 420Q160 300 330 420T640 380 900 420V1200H0Z', '#78AB82') +
      blossoms
    );
  },
  studio: (random) => {
    const color = random.pick(['#F6C9B8', '#BFD8E6', '#D9CDF2', '#F3DFA8', '#C6DEC4', '#F2C6D3']);
    return (
      box(0, 0, 900, 1200, color) +
      circle(450, 520, 400, shade(color, 0.32)) +
      fill('M0 1010Q450 930 900 1010V1200H0Z', shade(color, -0.08))
    );
  },
};

export const drawPlace = (place: Place, random: Random, country: Country) =>
  places[place](random, country);

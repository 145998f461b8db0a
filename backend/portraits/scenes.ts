import type { Country } from './person';
import type { Random } from './random';
import { box, circle, ellipse, fill, group, line, mirrored, shade } from './shapes';

/** Photos without the person: what people also put on a profile. */
export const SCENES = ['dog', 'meal', 'coffee', 'cat', 'camp', 'record', 'book'] as const;

type Scene = (typeof SCENES)[number];

const table = (color: string) =>
  box(0, 0, 900, 1200, color) +
  [180, 470, 760, 1050]
    .map((y) => line(`M0 ${y}q225 14 450 0t450 0`, shade(color, -0.1), 5, 0.6))
    .join('');

const bowlFrom = (x: number, y: number, r: number, rim: string, inside: string) =>
  circle(x + 14, y + 20, r, '#5A3A2A', 0.18) +
  circle(x, y, r, rim) +
  circle(x, y, r * 0.86, inside);

const scenes: Record<Scene, (random: Random, country: Country) => string> = {
  dog: (random) => {
    const fur = random.pick(['#E9B979', '#F5EBDD', '#B98058', '#7A6358']);
    const dark = shade(fur, -0.24);
    return (
      box(0, 0, 900, 1200, random.pick(['#BFD8E6', '#F6D3C4', '#CFE3C8'])) +
      fill('M0 900Q450 820 900 900V1200H0Z', '#FFFFFF', 0.45) +
      fill('M240 1200C230 900 320 760 450 760S670 900 660 1200Z', fur) +
      fill('M360 1200C350 980 390 860 450 860S550 980 540 1200Z', shade(fur, 0.5)) +
      group(
        'translate(450 560)',
        fill('M-210-60C-210-230 210-230 210-60 230 130 130 230 0 230S-230 130-210-60Z', fur) +
          mirrored(fill('M120-176C210-230 300-130 280 30 272 110 210 110 196 20Z', dark)) +
          fill(
            'M-110 120C-110 30-50 10 0 10S110 30 110 120 60 222 0 222-110 200-110 120Z',
            shade(fur, 0.55),
          ) +
          mirrored(circle(92, -10, 25, '#2B1D1A') + circle(100, -19, 8, '#FFFFFF')) +
          fill('M-40 58C-40 34 40 34 40 58S18 100 0 100-40 82-40 58Z', '#2B1D1A') +
          fill('M-38 140h76c4 60-14 86-38 86s-42-26-38-86z', '#F27E86') +
          line('M-62 128q31 28 62 0 31 28 62 0', '#2B1D1A', 9),
      ) +
      line('M326 800q124 70 248 0', '#773BEB', 30) +
      circle(450, 850, 26, '#F2C24F')
    );
  },
  cat: (random) => {
    const fur = random.pick(['#9A9AA5', '#F2A65E', '#F7F1E8', '#4A4450']);
    const dark = shade(fur, -0.22);
    return (
      box(0, 0, 900, 1200, random.pick(['#E7DDF4', '#F5E2CF', '#D5E6E4'])) +
      box(90, 120, 720, 560, '#FFFFFF', 12) +
      box(118, 148, 664, 504, '#BFE0EE', 6) +
      fill('M118 560q170-90 332-20t332-40v152H118z', '#A4CFA5') +
      box(438, 120, 24, 560, '#FFFFFF') +
      box(40, 930, 820, 60, '#FFFFFF', 10) +
      fill('M620 900C760 900 800 780 770 690 860 760 850 960 640 960Z', dark) +
      fill('M250 932C240 740 330 650 450 650S660 740 650 932Z', fur) +
      group(
        'translate(450 520)',
        mirrored(
          fill('M60-130 176-214 184-30Z', fur) + fill('M96-128 158-172 162-74Z', '#F7B7B2'),
        ) +
          ellipse(0, 0, 194, 160, fur) +
          [-34, 0, 34].map((x) => line(`M${x}-150v44`, dark, 13)).join('') +
          mirrored(
            ellipse(80, -4, 33, 37, '#F6D46B') +
              ellipse(80, -4, 13, 31, '#2B1D1A') +
              circle(87, -18, 7, '#FFFFFF') +
              line('M96 58 230 40M96 74 228 92', '#FFFFFF', 5, 0.8),
          ) +
          fill('M-17 42h34L0 62Z', '#E8828B') +
          line('M-30 82q15 10 30-12 15 22 30 12', '#2B1D1A', 7),
      )
    );
  },
  meal: (random, country) =>
    table(random.pick(['#C9A27E', '#E6D3BC', '#A9806A'])) +
    bowlFrom(
      450,
      560,
      330,
      country === 'KR' ? '#4A4450' : '#F8F4EC',
      country === 'KR' ? '#F9F3E6' : '#E2A55B',
    ) +
    (country === 'KR'
      ? [
          ['#D5654B', 0],
          ['#7FB069', 60],
          ['#F2B84B', 120],
          ['#8C6A54', 180],
          ['#F4EFE6', 240],
          ['#B5563F', 300],
        ]
          .map(([color, angle]) =>
            group(
              `rotate(${angle} 450 560)`,
              fill('M450 560 330 330Q450 260 570 330Z', String(color)),
            ),
          )
          .join('') +
        ellipse(450, 560, 112, 104, '#FFFFFF') +
        circle(456, 556, 52, '#F7B733')
      : [0, 1, 2, 3, 4, 5]
          .map((row) =>
            line(
              `M${230 + row * 14} ${470 + row * 40}q110-50 220 0t${210 - row * 20} 0`,
              '#FBE6A8',
              20,
            ),
          )
          .join('') +
        ellipse(330, 470, 84, 62, '#FFFFFF') +
        ellipse(330, 470, 42, 34, '#F39A2B') +
        ellipse(570, 460, 104, 76, '#D98C73') +
        ellipse(570, 460, 64, 42, '#F0B9A2') +
        box(480, 610, 150, 170, '#2F4A3B', 10) +
        [0, 1, 2, 3, 4]
          .map((index) => circle(330 + index * 30, 690 - (index % 2) * 30, 14, '#7FB069'))
          .join('')) +
    group(
      'rotate(14 820 620)',
      box(812, 240, 17, 720, '#6B3F33', 8) + box(848, 240, 17, 720, '#6B3F33', 8),
    ) +
    bowlFrom(170, 1040, 110, '#FFFFFF', '#D5654B') +
    bowlFrom(430, 1060, 96, '#FFFFFF', '#8DBF8A'),
  coffee: (random) =>
    table(random.pick(['#EADBC8', '#D7C0A8', '#CFD8D6'])) +
    bowlFrom(450, 520, 290, '#FFFFFF', '#F3EEE6') +
    box(640, 490, 150, 58, '#FFFFFF', 29) +
    bowlFrom(450, 520, 200, '#FFFFFF', '#A8704A') +
    fill(
      'M450 640C330 560 330 430 400 430 430 430 446 450 450 472 454 450 470 430 500 430 570 430 570 560 450 640Z',
      '#F8EAD6',
    ) +
    line('M450 590C400 550 394 496 412 482M450 590C500 550 506 496 488 482', '#A8704A', 9, 0.6) +
    group(
      'rotate(-12 250 960)',
      ellipse(250, 980, 190, 120, '#FFFFFF') +
        fill('M110 990C120 880 380 880 390 990 340 950 160 950 110 990Z', '#E0A050') +
        [160, 215, 270, 325].map((x) => line(`M${x} 930q16 20 6 40`, '#B9762F', 8)).join(''),
    ),
  camp: () =>
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#252B57"/><stop offset="1" stop-color="#E58F7B"/></linearGradient></defs>` +
    box(0, 0, 900, 1200, 'url(#sky)') +
    [80, 210, 330, 520, 640, 790, 850, 140, 430, 720]
      .map((x, index) =>
        circle(x, 90 + ((index * 83) % 330), index % 3 === 0 ? 5 : 3, '#FFFFFF', 0.9),
      )
      .join('') +
    circle(700, 190, 56, '#FFF3CF') +
    fill('M0 700 170 480 330 640 560 380 760 620 900 520V1200H0Z', '#3D3F73') +
    fill('M0 840Q300 740 900 830V1200H0Z', '#2C4A4A') +
    fill('M150 980 400 600 650 980Z', '#F2A65E') +
    fill('M400 600 650 980H480Z', '#D98242') +
    fill('M330 980 400 720 470 980Z', '#FFE9B0') +
    fill('M700 1000C650 930 720 900 710 830 770 870 800 950 750 1000Z', '#FF8A4C') +
    fill('M712 1000C694 960 730 940 730 900 760 940 764 980 740 1000Z', '#FFD34E') +
    line('M660 1012 800 996M664 994 796 1014', '#7A5240', 18),
  record: (random) =>
    box(0, 0, 900, 1200, random.pick(['#E3C6B4', '#C7D6D3', '#D8CBE8'])) +
    box(90, 250, 720, 640, '#8C5E45', 28) +
    box(116, 276, 668, 588, '#A8745A', 18) +
    circle(400, 570, 262, '#24202A') +
    [220, 180, 140]
      .map(
        (r) => `<circle cx="400" cy="570" r="${r}" fill="none" stroke="#4A4454" stroke-width="4"/>`,
      )
      .join('') +
    circle(400, 570, 92, random.pick(['#F2745F', '#F2B84B', '#773BEB'])) +
    circle(400, 570, 12, '#FFFFFF') +
    line('M700 350V560L590 690', '#F4EFE6', 18) +
    circle(700, 350, 36, '#F4EFE6') +
    box(560, 676, 56, 34, '#F4EFE6', 8) +
    box(0, 1000, 900, 200, '#6F4A38'),
  book: (random) =>
    box(0, 0, 900, 1200, random.pick(['#DCE7D8', '#F3DDD0', '#D9E2F0'])) +
    fill('M0 240Q220 180 450 260T900 220V1200H0Z', '#FFFFFF', 0.55) +
    group(
      'rotate(-8 450 600)',
      fill(
        'M100 400Q290 350 450 420 610 350 800 400V830Q610 780 450 850 290 780 100 830Z',
        '#B55F4C',
      ) +
        fill('M124 384Q300 336 450 404V828Q300 762 124 808Z', '#FFFDF7') +
        fill('M776 384Q600 336 450 404V828Q600 762 776 808Z', '#F6F0E4') +
        [0, 1, 2, 3, 4, 5, 6]
          .map((row) =>
            line(
              `M170 ${450 + row * 46}q120-26 232 16M730 ${450 + row * 46}q-120-26-232 16`,
              '#CFC4B4',
              8,
            ),
          )
          .join(''),
    ) +
    bowlFrom(700, 1010, 120, '#FFFFFF', '#B98058') +
    fill('M110 1040q60-120 170-80-20 110-170 80z', '#86B08C'),
};

export const drawScene = (scene: Scene, random: Random, country: Country) =>
  scenes[scene](random, country);

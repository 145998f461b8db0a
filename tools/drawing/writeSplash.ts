/**
 * Writes the splash animations of both markets, and their first picture into the page that browsers load:
 * `npx tsx tools/drawing/writeSplash.ts`.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { drawLettering, productNames } from '../../src/ui/illustrations/lettering';
import { mascotLayers } from '../../src/ui/illustrations/mascotArt';
import { paint } from '../../src/ui/illustrations/palette';
import { bolt, heart, sparkle } from '../../src/ui/illustrations/parts';
import { film, group, moving, still, type Layer } from './lottie';
import { readDrawing } from './svgPath';

const ANIMATIONS = join(__dirname, '../../src/assets/animations');
const PAGE = join(__dirname, '../../public/index.html');

const WIDTH = 375;
const HEIGHT = 812;
const CENTRE = WIDTH / 2;
/** The mascot starts where and as large as the system's own launch screen shows it. */
const LAUNCH_SIZE = 117;
const LAUNCH_HEIGHT = HEIGHT / 2;
/** Where the mascot's chin rests at the start. */
const LAUNCH_CHIN = LAUNCH_HEIGHT + 54;
/** The mascot's chin on its own grid. */
const CHIN = [60, 106] as const;
const RAISED = 356;
const NAME_TOP = 462;
const NAME_WIDTH = { KR: 126, JP: 204 } as const;

const draw = (svg: string) => readDrawing(svg).map((shape) => group(shape));

const burst = (name: string, svg: string, to: readonly [number, number], start: number): Layer => ({
  name,
  from: start,
  shapes: draw(svg),
  motion: {
    position: moving([
      [start, [CENTRE, RAISED, 0], 'out'],
      [start + 26, [to[0], to[1], 0], 'smooth'],
      [119, [to[0], to[1] - 8, 0]],
    ]),
    scale: moving([
      [start, [0, 0, 100], 'spring'],
      [start + 22, [100, 100, 100]],
    ]),
    rotation: moving([
      [start, -50, 'out'],
      [start + 30, 0],
    ]),
  },
});

function writeName(market: 'KR' | 'JP'): Layer {
  const lettering = productNames[market];
  const scale = NAME_WIDTH[market] / lettering.grid[0];
  const strokes = readDrawing(
    `<g transform="translate(${CENTRE - NAME_WIDTH[market] / 2} ${NAME_TOP}) scale(${scale})">${drawLettering(lettering, '#FFFFFF')}</g>`,
  );
  const pause = 26 / strokes.length;
  return {
    name: 'name',
    from: 44,
    shapes: strokes.map((shape, index) => {
      const start = Math.round(44 + index * pause);
      return group(shape, {
        trim: moving([
          [start, 0, 'out'],
          [start + 18, 100],
        ]),
      });
    }),
  };
}

function splash(market: 'KR' | 'JP') {
  const { head, eyes, eyeLine } = mascotLayers();
  const launchScale = (LAUNCH_SIZE / 120) * 100;
  const size = (across: number, down = across) =>
    [launchScale * across, launchScale * down, 100] as const;
  const ring = (name: string, start: number, opacity: number): Layer => ({
    name,
    from: start,
    shapes: draw(`<circle cx="0" cy="0" r="100" fill="${paint.lightPurple}"/>`),
    motion: {
      position: still([CENTRE, RAISED, 0]),
      scale: moving([
        [start, [20, 20, 100], 'out'],
        [start + 44, [260, 260, 100]],
      ]),
      opacity: moving([
        [start, opacity, 'smooth'],
        [start + 44, 0],
      ]),
    },
  });
  const layers: Layer[] = [
    writeName(market),
    {
      // Gathers itself, leaps up with a stretch, lands and settles.
      name: 'mascot',
      motion: {
        anchor: still([...CHIN, 0]),
        position: moving([
          [6, [CENTRE, LAUNCH_CHIN, 0], 'smooth'],
          [16, [CENTRE, LAUNCH_HEIGHT + 58, 0], 'out'],
          [30, [CENTRE, RAISED + 30, 0], 'in'],
          [40, [CENTRE, RAISED + 72, 0]],
        ]),
        scale: moving([
          [6, size(1), 'smooth'],
          [16, size(1.14, 0.82), 'out'],
          [26, size(1.1, 1.36), 'smooth'],
          [40, size(1.64, 1.3), 'out'],
          [50, size(1.42, 1.56), 'smooth'],
          [60, size(1.5)],
        ]),
        rotation: moving([
          [72, 0, 'smooth'],
          [82, -6, 'smooth'],
          [94, 5, 'smooth'],
          [106, 0],
        ]),
      },
    },
    {
      name: 'eyes',
      parent: 'mascot',
      shapes: draw(eyes),
      motion: {
        anchor: still([60, eyeLine, 0]),
        position: still([60, eyeLine, 0]),
        scale: moving([
          [62, [100, 100, 100], 'in'],
          [66, [100, 8, 100], 'out'],
          [71, [100, 100, 100], 'smooth'],
          [90, [100, 100, 100], 'in'],
          [94, [100, 8, 100], 'out'],
          [99, [100, 100, 100]],
        ]),
      },
    },
    { name: 'head', parent: 'mascot', shapes: draw(head) },
    burst('heart', heart(0, 0, 1.7, '#FF8FB8', 14), [CENTRE + 126, RAISED - 66], 40),
    burst('spark', bolt(0, 0, 2, paint.sun, -10), [CENTRE - 128, RAISED - 50], 43),
    burst('star', sparkle(0, 0, 1.3, '#FFFFFF'), [CENTRE - 84, RAISED - 118], 46),
    burst('star again', sparkle(0, 0, 0.9, paint.lilac), [CENTRE + 82, RAISED - 124], 48),
    ring('ring', 38, 70),
    ring('second ring', 46, 45),
  ];
  return film({ name: `splash ${market}`, width: WIDTH, height: HEIGHT, frames: 120, layers });
}

mkdirSync(ANIMATIONS, { recursive: true });
writeFileSync(join(ANIMATIONS, 'splash-kr.json'), `${JSON.stringify(splash('KR'))}\n`);
writeFileSync(join(ANIMATIONS, 'splash-jp.json'), `${JSON.stringify(splash('JP'))}\n`);

const { head, eyes } = mascotLayers();
const place = `translate(${CENTRE} ${LAUNCH_CHIN}) scale(${LAUNCH_SIZE / 120}) translate(${-CHIN[0]} ${-CHIN[1]})`;
const picture = `<svg id="launch" viewBox="0 0 ${WIDTH} ${HEIGHT}" aria-hidden="true"><g transform="${place}">${head}${eyes}</g></svg>`;
writeFileSync(PAGE, readFileSync(PAGE, 'utf8').replace(/<svg id="launch".*<\/svg>/, picture));

import { autumn } from './scenes/autumn';
import { blossom } from './scenes/blossom';
import { cafe } from './scenes/cafe';
import { festival } from './scenes/festival';
import { HEIGHT, WIDTH } from './scenes/light';
import { platform } from './scenes/platform';
import { records } from './scenes/records';
import { riverside } from './scenes/riverside';

export type Picture = {
  /** Its name in the app's pictures; the ending says how it is packed. */
  file: string;
  /** The ground it is drawn on and the pixels across that it is kept with. */
  grid: readonly [width: number, height: number];
  pixels: number;
  /** JPEG pictures get the best quality that stays below this. */
  kilobytes?: number;
  draw: () => string;
};

const intro = (name: string, draw: () => string): Picture => ({
  file: `intro_background_image_${name}.jpg`,
  grid: [WIDTH, HEIGHT],
  pixels: 900,
  kilobytes: 84,
  draw,
});

export const pictures: Picture[] = [
  intro('kr_1', riverside),
  intro('kr_2', cafe),
  intro('kr_3', autumn),
  intro('jp_1', platform),
  intro('jp_2', festival),
  intro('jp_3', records),
  intro('jp_4', blossom),
];

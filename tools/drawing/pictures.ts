import { drawPortrait } from '../../backend/portraits/drawPortrait';
import { anonymousPosts, japanesePosts, koreanPosts } from './scenes/anonymousPosts';
import { autumn } from './scenes/autumn';
import { blossom } from './scenes/blossom';
import { cafe } from './scenes/cafe';
import { festival } from './scenes/festival';
import { launch } from './scenes/launch';
import { HEIGHT, WIDTH } from './scenes/light';
import { platform } from './scenes/platform';
import { records } from './scenes/records';
import { riverside } from './scenes/riverside';
import { japaneseSale, koreanSale, storeSale } from './scenes/storeSale';
import { webPayment } from './scenes/webPayment';
import type { Sheet } from './studio';

/** A picture file and what it shows. */
type Picture = Omit<Sheet, 'content'> & {
  file: string;
  /** Pictures of the app stand in its assets, those of the local server in a folder of its own. */
  folder?: 'backend/pictures';
  draw: () => string;
};

const intro = (name: string, draw: () => string): Picture => ({
  file: `intro_background_image_${name}.jpg`,
  grid: [WIDTH, HEIGHT],
  pixels: 900,
  kilobytes: 84,
  draw,
});

/** Faces for lists that show how the app looks with people in it. */
const sample = (order: number, seed: number, gender: 'M' | 'F'): Picture => ({
  file: `explore_mock_profile_${order}.png`,
  grid: [120, 120],
  pixels: 120,
  draw: () =>
    `<svg viewBox="130 150 640 640" width="120" height="120">${drawPortrait({ seed, gender, country: 'KR' })}</svg>`,
});

type Teaser = { name: string; seed: number; gender: 'M' | 'F'; side?: number };

/** People as the Japanese sign-up introduces them. `side` makes it a small square of the face. */
const teaser = ({ name, seed, gender, side }: Teaser): Picture => {
  const portrait = drawPortrait({ seed, gender, country: 'JP' });
  const grid: Picture['grid'] = side ? [side, side] : [850, 1090];
  const view = side ? '130 150 640 640' : '25 0 850 1090';
  return {
    file: `signup_teaser_${name}.jpg`,
    grid,
    pixels: side ?? 425,
    kilobytes: side ? 5 : 24,
    draw: () => `<svg viewBox="${view}" width="${grid[0]}" height="${grid[1]}">${portrait}</svg>`,
  };
};

const teasers = (gender: 'M' | 'F', seeds: readonly number[]) =>
  seeds.map((seed, index) =>
    teaser({ name: `${gender === 'M' ? 'male' : 'female'}_0${index + 1}`, seed, gender }),
  );

const sale = (market: string, texts: Parameters<typeof storeSale>[0]): Picture => ({
  file: `store_sale_${market}.jpg`,
  folder: 'backend/pictures',
  grid: [375, 120],
  pixels: 1125,
  kilobytes: 60,
  draw: storeSale(texts),
});

export const pictures: Picture[] = [
  intro('kr_1', riverside),
  intro('kr_2', cafe),
  intro('kr_3', autumn),
  intro('jp_1', platform),
  intro('jp_2', festival),
  intro('jp_3', records),
  intro('jp_4', blossom),
  sample(1, 0, 'F'),
  sample(2, 3, 'M'),
  sample(3, 10, 'F'),
  {
    file: 'community_onboarding.png',
    grid: [375, 220],
    pixels: 1125,
    draw: anonymousPosts(koreanPosts),
  },
  {
    file: 'community_onboarding_ja.png',
    grid: [375, 220],
    pixels: 1125,
    draw: anonymousPosts(japanesePosts),
  },
  { file: 'mirvo_jp_launching_banner.png', grid: [351, 110], pixels: 1053, draw: launch },
  {
    file: 'store_web_payment_banner.jpg',
    grid: [375, 120],
    pixels: 1125,
    kilobytes: 60,
    draw: webPayment,
  },
  ...teasers('M', [25, 11, 4, 13, 37, 28, 29, 7]),
  ...teasers('F', [14, 4, 33, 2, 22, 10, 8, 39]),
  teaser({ name: 'counter_avatar_01', seed: 3, gender: 'F', side: 60 }),
  teaser({ name: 'counter_avatar_02', seed: 16, gender: 'M', side: 60 }),
  sale('kr', koreanSale),
  sale('jp', japaneseSale),
];

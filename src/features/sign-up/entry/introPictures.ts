import jp1 from '@/assets/png/intro_background_image_jp_1.jpg';
import jp2 from '@/assets/png/intro_background_image_jp_2.jpg';
import jp3 from '@/assets/png/intro_background_image_jp_3.jpg';
import jp4 from '@/assets/png/intro_background_image_jp_4.jpg';
import kr1 from '@/assets/png/intro_background_image_kr_1.jpg';
import kr2 from '@/assets/png/intro_background_image_kr_2.jpg';
import kr3 from '@/assets/png/intro_background_image_kr_3.jpg';
import type { Country } from '@/core/market';

/**
 * What the lower and the upper layer hold at each step. Even steps fade to the lower layer and odd
 * ones to the upper, so a layer changes its picture only while nobody sees it.
 */
export const introPictures: Record<Country, readonly (readonly [lower: number, upper: number])[]> =
  {
    KR: [
      [kr1, kr3],
      [kr1, kr2],
      [kr3, kr2],
      [kr3, kr1],
      [kr2, kr1],
      [kr2, kr3],
    ],
    JP: [
      [jp1, jp4],
      [jp1, jp2],
      [jp3, jp2],
      [jp3, jp4],
      [jp1, jp4],
      [jp1, jp2],
      [jp3, jp2],
      [jp3, jp4],
    ],
  };

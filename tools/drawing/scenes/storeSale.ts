import { mascotHead } from '../../../src/ui/illustrations/mascotArt';
import { paint } from '../../../src/ui/illustrations/palette';
import { biscuit, dot, heart, oval, place, sparkle } from '../../../src/ui/illustrations/parts';
import { write } from './lettered';

type SaleTexts = { font: 'Pretendard' | 'PretendardJP'; small: string; large: [string, string] };

export const koreanSale: SaleTexts = {
  font: 'Pretendard',
  small: '지금만!',
  large: ['비스킷 사면', '보너스가 듬뿍'],
};

export const japaneseSale: SaleTexts = {
  font: 'PretendardJP',
  small: '期間限定！',
  large: ['いまなら', 'ボーナスつき'],
};

/** Lies before the mascot, the front row last. */
const heap = [
  [222, 98, -14],
  [262, 92, 10],
  [304, 92, -8],
  [344, 98, 18],
  [202, 116, 12],
  [242, 114, -20],
  [284, 112, 4],
  [326, 114, -12],
  [366, 117, 14],
]
  .map(([x = 0, y = 0, turn]) => biscuit(x, y, 1.05, turn))
  .join('');

/** News of more biscuits for the same money: the mascot on a heap of them. */
export const storeSale =
  ({ font, small, large }: SaleTexts) =>
  () =>
    `<linearGradient id="sale" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#7A3DF0"/><stop offset="1" stop-color="#F06AA8"/></linearGradient>` +
    '<rect width="375" height="120" fill="url(#sale)"/>' +
    dot(286, 70, 76, '#FFFFFF', 0.14) +
    place(239, 2, 0.74, mascotHead('love')) +
    heap +
    oval(244, 80, 9, 8, '#5A2B45') +
    oval(323, 80, 9, 8, '#5A2B45') +
    biscuit(346, 28, 0.6, 12) +
    biscuit(216, 34, 0.5, -18) +
    sparkle(336, 58, 0.6) +
    sparkle(206, 72, 0.5, '#FFFFFF') +
    heart(236, 14, 0.5, '#FFFFFF') +
    write(small, 20, 40, { font, size: 14, color: paint.sun, weight: 800 }) +
    write(large[0], 20, 65, { font, size: 21, color: '#FFFFFF', weight: 800 }) +
    write(large[1], 20, 91, { font, size: 21, color: '#FFFFFF', weight: 800 });

import { mascotHead } from '../../../src/ui/illustrations/mascotArt';
import { paint } from '../../../src/ui/illustrations/palette';
import {
  biscuit,
  card,
  dot,
  heart,
  oval,
  place,
  shape,
  sparkle,
  stroke,
} from '../../../src/ui/illustrations/parts';
import { write } from './lettered';

const laptop =
  card(-62, -52, 124, 82, 9, '#3A2B6B') +
  card(-56, -46, 112, 70, 5, '#FFFFFF') +
  card(-56, -46, 112, 13, 5, paint.lilac) +
  dot(-49, -39.5, 2.2, '#FFFFFF') +
  dot(-42, -39.5, 2.2, '#FFFFFF') +
  biscuit(-28, -4, 0.86) +
  card(2, -20, 42, 7, 3.5, '#E3DDF2') +
  card(2, -8, 28, 7, 3.5, '#E3DDF2') +
  card(2, 6, 44, 12, 6, paint.purple) +
  shape('M-74 30H74L68 38H-68Z', '#CDC3EC');

/** Invites to the payment page on the web. */
export const webPayment = () =>
  `<linearGradient id="counter" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#EFE6FF"/><stop offset="1" stop-color="#D3BFFC"/></linearGradient>` +
  '<rect width="375" height="120" fill="url(#counter)"/>' +
  dot(292, 72, 74, '#FFFFFF', 0.42) +
  place(259, -2, 0.65, mascotHead('excited')) +
  place(298, 86, 0.7, laptop) +
  oval(256, 72, 8, 7.4, '#5A2B45') +
  oval(340, 72, 8, 7.4, '#5A2B45') +
  biscuit(218, 84, 0.66, -14) +
  biscuit(226, 34, 0.46, 16) +
  sparkle(356, 22, 0.7) +
  heart(242, 16, 0.5) +
  write('쉿! 웹에서만', 20, 42, {
    font: 'Pretendard',
    size: 14,
    color: paint.purple,
    weight: 800,
  }) +
  write('추가 혜택 받고', 20, 66, { font: 'Pretendard', size: 21, color: '#2A1A52', weight: 800 }) +
  write('비스킷 충전하기', 20, 91, {
    font: 'Pretendard',
    size: 21,
    color: '#2A1A52',
    weight: 800,
  }) +
  stroke('M166 78l6 6-6 6', '#2A1A52', 2.8);

import { animalHead, type Animal } from '../../../src/ui/illustrations/animalArt';
import { mascotHead } from '../../../src/ui/illustrations/mascotArt';
import { paint } from '../../../src/ui/illustrations/palette';
import {
  card,
  dot,
  heart,
  place,
  shape,
  sparkle,
  stroke,
} from '../../../src/ui/illustrations/parts';
import { sunglasses } from '../../../src/ui/illustrations/sceneArt';
import { write, type Font } from './lettered';

type PostTexts = {
  font: Font;
  mild: { label: string; lines: readonly [string, string] };
  spicy: { label: string; lines: readonly [string, string] };
};

export const koreanPosts: PostTexts = {
  font: 'Pretendard',
  mild: { label: '순한맛', lines: ['짝사랑 세 달째,', '고백해도 될까요?'] },
  spicy: { label: '매운맛', lines: ['권태기 온 커플,', '어떻게 불붙이죠?'] },
};

export const japanesePosts: PostTexts = {
  font: 'PretendardJP',
  mild: { label: 'マイルド', lines: ['片思い3か月目。', '告白してもいい？'] },
  spicy: { label: 'スパイシー', lines: ['倦怠期のふたり、', 'どう燃え上がる？'] },
};

const cat: Animal = {
  fur: '#B9BBC7',
  ear: 'cat',
  innerEar: '#F7B9BE',
  marking: 'stripes',
  markColor: '#6D7080',
  muzzle: '#FFFFFF',
  mood: 'happy',
};

const leaf =
  shape('M0 8C-9 4-9-6 0-11 9-6 9 4 0 8Z', paint.mint) + stroke('M0 11V-3', '#FFFFFF', 1.6);

const chili =
  shape('M-10-5C-6-9 1-8 3-3 5 3 8 7 13 8 5 13-5 11-9 4-11 1-12-3-10-5Z', '#F2453D') +
  stroke('M-7-7q-1-4 3-6', '#3FA66B', 2.8);

const post = (
  texts: PostTexts,
  { label, lines }: PostTexts['mild'],
  tone: { ground: string; ink: string; mark: string },
  face: string,
  answers: string,
) =>
  card(-80, -62, 160, 124, 16, '#FFFFFF') +
  dot(-54, -36, 15, tone.ground) +
  place(-66, -48, 0.2, face) +
  card(-32, -46, 31 + label.length * 11, 20, 10, tone.ground) +
  place(-20, -36, 0.62, tone.mark) +
  write(label, -9, -31.6, { font: texts.font, size: 12, color: tone.ink, weight: 800 }) +
  write(lines[0], -64, -1, { font: texts.font, size: 14.5, color: '#1E1730' }) +
  write(lines[1], -64, 18, { font: texts.font, size: 14.5, color: '#1E1730' }) +
  heart(-57, 42, 0.6, paint.pink) +
  write(answers, -47, 46, { font: texts.font, size: 11.5, color: '#8B8499' }) +
  stroke(
    'M-12 36h12a3.4 3.4 0 0 1 3.4 3.4v3a3.4 3.4 0 0 1-3.4 3.4h-7l-4 3v-3h-1a3.4 3.4 0 0 1-3.4-3.4v-3a3.4 3.4 0 0 1 3.4-3.4z',
    '#A9A2B8',
    1.8,
  );

/** A mild and a spicy post, both written in disguise. */
export const anonymousPosts = (texts: PostTexts) => () =>
  place(
    104,
    104,
    1,
    post(
      texts,
      texts.mild,
      { ground: '#DDF7EE', ink: '#14805F', mark: leaf },
      animalHead(cat) + sunglasses,
      '128',
    ),
    -6,
  ) +
  place(
    268,
    118,
    1.04,
    post(
      texts,
      texts.spicy,
      { ground: '#FFE3E0', ink: '#C92F2A', mark: chili },
      mascotHead('proud') + sunglasses,
      '256',
    ),
    5,
  ) +
  place(128, 150, 0.56, mascotHead('excited') + sunglasses) +
  sparkle(186, 24, 0.9) +
  sparkle(24, 190, 0.7, paint.lilac) +
  heart(350, 34, 0.9, paint.pink, 14);

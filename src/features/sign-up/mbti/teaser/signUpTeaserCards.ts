import female1 from '@/assets/png/signup_teaser_female_01.jpg';
import female2 from '@/assets/png/signup_teaser_female_02.jpg';
import female3 from '@/assets/png/signup_teaser_female_03.jpg';
import female4 from '@/assets/png/signup_teaser_female_04.jpg';
import female5 from '@/assets/png/signup_teaser_female_05.jpg';
import female6 from '@/assets/png/signup_teaser_female_06.jpg';
import female7 from '@/assets/png/signup_teaser_female_07.jpg';
import female8 from '@/assets/png/signup_teaser_female_08.jpg';
import male1 from '@/assets/png/signup_teaser_male_01.jpg';
import male2 from '@/assets/png/signup_teaser_male_02.jpg';
import male3 from '@/assets/png/signup_teaser_male_03.jpg';
import male4 from '@/assets/png/signup_teaser_male_04.jpg';
import male5 from '@/assets/png/signup_teaser_male_05.jpg';
import male6 from '@/assets/png/signup_teaser_male_06.jpg';
import male7 from '@/assets/png/signup_teaser_male_07.jpg';
import male8 from '@/assets/png/signup_teaser_male_08.jpg';
import type { Gender } from '@/core/api/records/common';

/** `ageJob` is shown as it stands: only Japan sees the cards. */
type TeaserProfile = { photo: number; ageJob: string };

type TeaserCard = { mbti: string; male: TeaserProfile; female: TeaserProfile };

/** People who stand for those that a new user may meet. */
export const signUpTeaserCards: readonly TeaserCard[] = [
  {
    mbti: 'isfp',
    male: { photo: male1, ageJob: '27歳 · 営業' },
    female: { photo: female1, ageJob: '26歳 · 会社員' },
  },
  {
    mbti: 'isfj',
    male: { photo: male2, ageJob: '23歳 · エンジニア' },
    female: { photo: female2, ageJob: '21歳 · 大学生' },
  },
  {
    mbti: 'infp',
    male: { photo: male3, ageJob: '21歳 · 大学生' },
    female: { photo: female3, ageJob: '20歳 · 大学生' },
  },
  {
    mbti: 'infj',
    male: { photo: male4, ageJob: '32歳 · 販売員' },
    female: { photo: female4, ageJob: '24歳 · 会社員' },
  },
  {
    mbti: 'enfp',
    male: { photo: male5, ageJob: '30歳 · 事務' },
    female: { photo: female5, ageJob: '19歳 · 大学生' },
  },
  {
    mbti: 'esfp',
    male: { photo: male6, ageJob: '35歳 · 公務員' },
    female: { photo: female6, ageJob: '28歳 · 保育士' },
  },
  {
    mbti: 'estj',
    male: { photo: male7, ageJob: '25歳 · IT企業' },
    female: { photo: female7, ageJob: '32歳 · 会社員' },
  },
  {
    mbti: 'entj',
    male: { photo: male8, ageJob: '33歳 · 会社員' },
    female: { photo: female8, ageJob: '26歳 · デザイナー' },
  },
];

/** Whoever doesn't suit the user is shown with one of the types that do: the cards promise a match. */
export const withGoodMatches = <Card extends { mbti: string }>(
  cards: readonly Card[],
  goodTypes: readonly string[],
): Card[] =>
  cards.map((card, index) => ({
    ...card,
    mbti: goodTypes.includes(card.mbti)
      ? card.mbti
      : (goodTypes[index % goodTypes.length] ?? card.mbti),
  }));

/** Men see women; everybody else sees men. */
export const resolveOppositeGenderProfile = ({ male, female }: TeaserCard, gender?: Gender) =>
  gender === 'M' ? female : male;

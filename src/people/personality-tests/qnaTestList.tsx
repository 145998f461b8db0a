import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';

import { translate, type TextKey } from '@/core/i18n';
import { Illustration, type IllustrationProps, type IllustrationType } from '@/ui/illustrations';

type PersonalityCategory =
  'toki' | 'avoid' | 'love' | 'fetish' | 'hormone' | 'mbti' | 'bdsm' | 'jealousy' | 'yasu';

type SyncCategory = 'touch' | 'alcohol' | 'dating' | 'money';

export type TestCategory = PersonalityCategory | SyncCategory;

type Artwork = (props: Omit<IllustrationProps, 'type'>) => ReactNode;

/** One of the app's tests. */
export type QnaTestItem = {
  /** A personality test has a result for the profile; the answers of a sync test are compared with others'. */
  questionType: 'personality_test' | 'sync';
  categoryType: TestCategory;
  /** Japanese screens ask for the form without a blank between the words. */
  getCategoryName: (isJapan?: boolean) => string;
  isNew?: boolean;
  /** Ground of the test's cards, chips and rows. */
  cardItemBgColor?: string;
  badgeBgColor: string;
  /** What the badge of a good match reads. */
  badgeLabel?: TextKey;
  thumbnail: (props?: Omit<IllustrationProps, 'type'>) => ReactNode;
  largeCard: Artwork;
  smallCard: Artwork;
  /** The MBTI test has none: the icon of the user's type stands in its place. */
  simpleIcon?: Artwork;
};

export const getClampedThumbnailSize = (size: number, max = 400) => Math.min(size, max);

const thumbnailSize = getClampedThumbnailSize(Dimensions.get('window').width * 0.8);

const draw =
  (type: IllustrationType): Artwork =>
  (props) => <Illustration type={type} {...props} />;

type Picture =
  Extract<IllustrationType, `Qna${string}Thumbnail`> extends `Qna${infer Name}Thumbnail`
    ? Name
    : never;

const pictures = (name: Picture) => ({
  thumbnail: (props?: Omit<IllustrationProps, 'type'>) => (
    <Illustration
      type={`Qna${name}Thumbnail`}
      width={thumbnailSize}
      height={thumbnailSize}
      {...props}
    />
  ),
  largeCard: draw(`Qna${name}LargeCard`),
  smallCard: draw(`Qna${name}SmallCard`),
});

const picturesWithIcon = (name: Exclude<Picture, 'Mbti'>) => ({
  ...pictures(name),
  simpleIcon: draw(`Qna${name}Icon`),
});

const named =
  (...words: [TextKey, TextKey]) =>
  (isJapan = false) =>
    words.map((word) => translate(word)).join(isJapan ? '' : ' ');

/** Every test of the app, in the order in which lists show them. */
export const QNA_TEST_LIST: readonly QnaTestItem[] = [
  {
    questionType: 'personality_test',
    categoryType: 'toki',
    getCategoryName: named('두근두근.t', '페치.t'),
    isNew: true,
    cardItemBgColor: '#FCF6F2',
    badgeBgColor: 'rgba(209, 136, 88, 0.40)',
    ...picturesWithIcon('Toki'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'avoid',
    getCategoryName: named('안정회피.t', '성향.t'),
    cardItemBgColor: '#F0F4F9',
    badgeBgColor: 'rgba(61, 97, 130, 0.40)',
    ...picturesWithIcon('Avoid'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'love',
    getCategoryName: named('러브.t', '성향.t'),
    cardItemBgColor: '#FBF0F3',
    badgeBgColor: 'rgba(188, 75, 108, 0.40)',
    ...picturesWithIcon('Love'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'fetish',
    getCategoryName: named('은밀한.t', '성향.t'),
    cardItemBgColor: '#F2F1F8',
    badgeBgColor: 'rgba(98, 92, 124, 0.40)',
    ...picturesWithIcon('Fetish'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'hormone',
    getCategoryName: named('에겐테토.t', '성향.t'),
    cardItemBgColor: '#F0F6FB',
    badgeBgColor: 'rgba(75, 133, 174, 0.40)',
    ...picturesWithIcon('Hormone'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'mbti',
    getCategoryName: () => 'MBTI',
    cardItemBgColor: '#F6F3FB',
    badgeBgColor: 'rgba(106, 75, 165, 0.40)',
    ...pictures('Mbti'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'bdsm',
    getCategoryName: named('19금.t', '성향.t'),
    cardItemBgColor: '#F4F2FC',
    badgeBgColor: 'rgba(141, 111, 177, 0.40)',
    ...picturesWithIcon('Bdsm'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'jealousy',
    getCategoryName: named('질투.t', '성향.t'),
    cardItemBgColor: '#F9F3EE',
    badgeBgColor: 'rgba(164, 82, 37, 0.40)',
    ...picturesWithIcon('Jealousy'),
  },
  {
    questionType: 'personality_test',
    categoryType: 'yasu',
    getCategoryName: named('낮밤.t', '성향.t'),
    cardItemBgColor: '#F0F2F9',
    badgeBgColor: 'rgba(63, 68, 136, 0.40)',
    ...picturesWithIcon('Yasu'),
  },
  {
    questionType: 'sync',
    categoryType: 'touch',
    getCategoryName: named('스킨십.t', '성향.t'),
    badgeBgColor: 'rgba(169, 80, 80, 0.40)',
    badgeLabel: '스킨십 찰떡 궁합.t',
    ...picturesWithIcon('Touch'),
  },
  {
    questionType: 'sync',
    categoryType: 'alcohol',
    getCategoryName: named('음주.t', '성향.t'),
    badgeBgColor: 'rgba(156, 43, 77, 0.40)',
    badgeLabel: '음주 케미 궁합.t',
    ...picturesWithIcon('Alcohol'),
  },
  {
    questionType: 'sync',
    categoryType: 'dating',
    getCategoryName: named('데이트.t', '성향.t'),
    badgeBgColor: 'rgba(189, 62, 149, 0.40)',
    badgeLabel: '데이트 만족 궁합.t',
    ...picturesWithIcon('Dating'),
  },
  {
    questionType: 'sync',
    categoryType: 'money',
    getCategoryName: named('소비.t', '성향.t'),
    badgeBgColor: 'rgba(60, 149, 86, 0.40)',
    badgeLabel: '소비 맞는 궁합.t',
    ...picturesWithIcon('Money'),
  },
];

/** The server may name tests that this version of the app doesn't know. */
export const getQnaTestItem = (categoryType: string): QnaTestItem | undefined =>
  QNA_TEST_LIST.find((item) => item.categoryType === categoryType);

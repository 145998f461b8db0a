/*
 * Maps a picture's name to its grid, a function that returns its SVG text and, for some, the way
 * it fits its frame. Hand-written entries are merged with others generated from the MBTI codes and
 * the quizzes. The key types are built from the same parts as the generated names, so a misspelled
 * picture name fails to compile. `Illustration` looks an entry up by type, runs `draw` and hands
 * the result to `Drawing`.
 */
import type { Grid } from './Drawing';
import * as mark from './markArt';
import { mascotHead, type MascotMood } from './mascotArt';
import {
  MBTI_CODES,
  MBTI_LARGE_GRID,
  MBTI_SMALL_GRID,
  mbtiLarge,
  mbtiSmall,
  type MbtiCode,
} from './mbtiArt';
import type { Tone } from './palette';
import {
  QUIZZES,
  quizIcon,
  quizLargeCard,
  quizSmallCard,
  quizThumbnail,
  type Quiz,
} from './quizArt';
import * as scene from './sceneArt';

/**
 * `draw` returns only the inner elements, in the coordinates of `grid`, because `Drawing` adds the
 * surrounding svg element. The grid is also the picture's size when the caller gives none.
 */
type IllustrationEntry = {
  grid: Grid;
  draw: () => string;
  /** Pictures that reach their frame's edges are cut to fill it; the others are shown whole. */
  fit?: 'contain' | 'cover';
};

/**
 * Leaves `fit` unset, so the default in `Drawing`, `contain`, applies.
 */
const entry = (width: number, height: number, draw: () => string): IllustrationEntry => ({
  grid: [width, height],
  draw,
});

/**
 * Cutting shows only when the frame's proportions differ from the grid's. A 375 by 140 picture in
 * a 750 by 140 frame is scaled by 2 to a height of 280, losing 70 at the top and at the bottom.
 */
const filling = (width: number, height: number, draw: () => string): IllustrationEntry => ({
  grid: [width, height],
  draw,
  fit: 'cover',
});

const face = (mood: MascotMood, tone: Tone) => entry(120, 120, () => mascotHead(mood, tone));

/**
 * `satisfies` checks the entries but keeps their literal keys, which `keyof typeof table` needs; a
 * `Record<string, …>` annotation would widen the keys to any string. Entries such as
 * `mark.pinShadow(11)` are called at module load and must return the draw function, not the text.
 */
const table = {
  // The mascot's face
  ColorFaceLesserPanda: face('happy', 'color'),
  GrayFaceLesserPanda: face('neutral', 'grey'),
  GraySurprisedFaceLesserPanda: face('surprised', 'grey'),
  GrayCryingLesserPanda: face('crying', 'grey'),
  MbtiLoadingLesserPanda: face('thinking', 'color'),

  // The mascot at work
  WinkingLesserPanda: entry(150, 180, scene.winking),
  SurprisedLesserPanda: entry(135, 170, scene.surprised),
  SearchLesserPanda: entry(200, 200, scene.searching('grey')),
  SearchLesserPandaColor: entry(200, 200, scene.searching('color')),
  VerifiedLesserPanda: entry(135, 105, scene.verified),
  DeleteAccountLesserPanda: filling(375, 140, scene.goodbye),
  StoreWebPaymentPanda: entry(144, 85.5, scene.peeking),
  LesserPandaAndHusky: entry(220, 180, scene.twoFriends),
  Maintenance: entry(120, 120, scene.maintenance),
  ForceUpdateAnimals: filling(375, 140, scene.forceUpdate),
  SignupFreeBiscuit: entry(240, 180, scene.welcomeBiscuit),
  HomeRecommendEnd: entry(280, 280, scene.recommendationsDone),
  TolvaneUpdate: entry(280, 200, scene.productUpdate),
  CompletedQnaImage: entry(280, 280, scene.completedQuiz),
  CommunityOpenBeta: filling(375, 220, scene.anonymousTalk),
  BdsmBanner: entry(72, 50, scene.preferenceTest),
  Block: entry(135, 120, scene.blockContacts),
  NearbyLocationPermission: filling(375, 230, scene.nearbyPermission),
  PointEarningIconM: entry(375, 200, scene.earningMan),
  PointEarningIconF: entry(375, 200, scene.earningWoman),
  NotificationPermissionGuide: entry(48, 48, scene.bellGuide),
  CommunityNotificationGuide: entry(48, 48, scene.communityBellGuide),

  // People without a photo or a name
  CirclePerson: entry(96, 96, mark.circlePerson),
  DefaultSingleProfile: filling(96, 96, mark.squarePerson),
  ProfileRectangleDefault: filling(300, 400, mark.tallPerson),
  AnonymousProfileM: entry(96, 96, mark.anonymousMan),
  AnonymousProfileF: entry(96, 96, mark.anonymousWoman),
  MeKr: entry(24, 24, mark.meKr),
  MeJp: entry(24, 24, mark.meJp),

  // Badges and marks
  NewPinkBadge: entry(48, 22, mark.newPill),
  EventPinkBadge: entry(52, 18, mark.eventPill),
  CircleNewBadge: entry(20, 20, mark.newDot),
  BestBadge: entry(42, 18, mark.bestPill),
  ImagePlaceholder: entry(24, 24, mark.picturePlaceholder),

  // Documents
  IdentityMyNumberCard: entry(150, 92, mark.myNumberCard),
  IdentityDriverLicense: entry(150, 92, mark.driverLicense),
  IdentityResidenceCard: entry(150, 92, mark.residenceCard),
  IdentityPassport: entry(150, 92, mark.passport),

  // The nearby map
  Pin: entry(30, 42, mark.mapPin),
  ShadowUp: entry(30, 10, mark.pinShadow(11)),
  ShadowDown: entry(30, 10, mark.pinShadow(5)),
  NearbyBubbleActive: entry(48, 52, mark.nearbyActive),
  NearbyBubbleInactive: entry(48, 52, mark.nearbyRead),
  NearbyBubbleEllipsis: entry(24, 24, mark.nearbyEllipsis),
  OnboardingGuideArrow: entry(64, 76, mark.guideArrow),
} satisfies Record<string, IllustrationEntry>;

type MbtiIllustration = `Mbti${Capitalize<MbtiCode>}` | `MbtiSmall${Capitalize<MbtiCode>}`;

/** A personality test has four pictures; the MBTI test shows the type's animal instead of an icon. */
type QuizIllustration = `Qna${Quiz}${'Thumbnail' | 'LargeCard' | 'SmallCard' | 'Icon'}`;

export type IllustrationType = keyof typeof table | MbtiIllustration | QuizIllustration;

/**
 * The cast is needed because `toUpperCase` returns a plain string. Only the first character
 * changes, matching `Capitalize`: `intj` becomes `Intj`.
 */
const capitalised = (code: MbtiCode) =>
  `${code.charAt(0).toUpperCase()}${code.slice(1)}` as Capitalize<MbtiCode>;

/**
 * `Object.fromEntries` forgets the exact keys, so the cast restores them unchecked. A change to a
 * name pattern here must also be made in `MbtiIllustration`, or lookups would give undefined at
 * run time.
 */
const mbtiTable = Object.fromEntries(
  MBTI_CODES.flatMap((code) => [
    [`Mbti${capitalised(code)}`, { grid: MBTI_LARGE_GRID, draw: () => mbtiLarge(code) }],
    [`MbtiSmall${capitalised(code)}`, { grid: MBTI_SMALL_GRID, draw: () => mbtiSmall(code) }],
  ]),
) as Record<MbtiIllustration, IllustrationEntry>;

/**
 * The quiz functions run here, at module load, and return the `draw` functions. As above, the cast
 * hides any mismatch between these names and `QuizIllustration`.
 */
const quizTable = Object.fromEntries(
  QUIZZES.flatMap((quiz) => [
    [`Qna${quiz}Thumbnail`, entry(280, 280, quizThumbnail(quiz))],
    [`Qna${quiz}LargeCard`, filling(343, 160, quizLargeCard(quiz))],
    [`Qna${quiz}SmallCard`, filling(144, 144, quizSmallCard(quiz))],
    [`Qna${quiz}Icon`, entry(48, 48, quizIcon(quiz))],
  ]),
) as Record<QuizIllustration, IllustrationEntry>;

/**
 * If two parts ever shared a key, the later spread would win silently.
 */
export const illustrationTable: Record<IllustrationType, IllustrationEntry> = {
  ...table,
  ...mbtiTable,
  ...quizTable,
};

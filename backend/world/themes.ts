/*
 * Ranks the people a viewer may meet under several headings, each titled in Korean and Japanese. A
 * theme is plain data with an order function and, where needed, a filter. peopleOfTheme runs one
 * theme over the candidates that canMeet accepts, and returns them with the smallest order first.
 * The themes hold no state, so one entry serves every viewer.
 */
import type { Market } from '../../src/core/api/records/common';
import { distanceBetween } from './distance';
import { candidatesFor, canMeet } from './matching';
import type { Sign } from '../pages/signs';
import type { Person } from './people';
import type { World } from './world';

export interface Theme {
  category: string;
  icon: Sign;
  isNew: boolean;
  title: Record<Market, string>;
  /** Smaller comes first. */
  order: (viewer: Person, other: Person) => number;
  includes?: (viewer: Person, other: Person) => boolean;
}

const testIds = ({ property }: Person) =>
  property.personalityTestTags?.map(({ personalityTestDetailId }) => personalityTestDetailId) ?? [];

export const themes: readonly Theme[] = [
  {
    category: 'recently_join',
    icon: 'sprout',
    isNew: true,
    title: { KR: '최근 가입한 친구', JP: '新しく登録した人' },
    // Negated, so that the latest time gives the smallest number and comes first.
    order: (_, other) => -other.createdAt,
  },
  {
    category: 'recently_connect',
    icon: 'bolt',
    isNew: false,
    title: { KR: '방금 접속한 친구', JP: '最近ログインした人' },
    order: (_, other) => -other.lastActivityAt,
  },
  {
    category: 'nearby_neighborhood',
    icon: 'pin',
    isNew: false,
    title: { KR: '우리 동네 친구', JP: '近くの人' },
    // Without both locations the distance is Infinity, which puts the person last. Two such people
    // compare as NaN, which sort treats as equal.
    order: (viewer, other) =>
      viewer.location && other.location
        ? distanceBetween(viewer.location, other.location)
        : Infinity,
  },
  {
    category: 'high_attractive',
    icon: 'heart',
    isNew: false,
    title: { KR: '인기 많은 친구', JP: '人気の人' },
    order: (_, other) => -other.attractiveScore,
  },
  {
    category: 'personality_test_yasu',
    icon: 'spark',
    isNew: true,
    title: { KR: '성향이 궁금한 친구', JP: 'どんなタイプか気になる人' },
    order: (_, other) => -testIds(other).length,
    includes: (_, other) => testIds(other).length > 0,
  },
];

export function peopleOfTheme(world: World, viewer: Person, theme: Theme): Person[] {
  // The order is worked out once per person before the sort, not at each comparison.
  return candidatesFor(world, viewer)
    .filter(canMeet(world, viewer))
    .filter((other) => theme.includes?.(viewer, other) ?? true)
    .map((other) => ({ other, order: theme.order(viewer, other) }))
    .sort((one, other) => one.order - other.order)
    .map(({ other }) => other);
}

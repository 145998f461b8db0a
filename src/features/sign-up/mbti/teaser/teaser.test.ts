import {
  signUpTeaserCards,
  resolveOppositeGenderProfile,
  withGoodMatches,
} from './signUpTeaserCards';
import { getRemainingMs } from './useInfiniteRollingX';
import { countParticipants } from './useSignUpParticipantCount';

it.each([
  ['2020-01-01T00:00:00Z', 10_968],
  ['2026-05-01T23:59:59Z', 10_968],
  ['2026-05-02T00:00:00Z', 11_115],
  ['2026-05-11T00:00:00Z', 12_438],
])('counts the participants of %s', (now, count) => {
  expect(countParticipants(Date.parse(now))).toBe(count);
});

it.each([
  [0, 18_000],
  [-356, 9_000],
  [-712, 0],
])('a row that stands at %i goes on for %i ms', (shift, ms) => {
  expect(getRemainingMs(shift, { startValue: 0, endValue: -712, durationMs: 18_000 })).toBe(ms);
});

it('shows a new user nobody who would not suit them', () => {
  const types = (good: string[]) =>
    withGoodMatches(signUpTeaserCards, good).map(({ mbti }) => mbti);
  expect(types(['infj', 'intj'])).toEqual([
    'infj',
    'intj',
    'infj',
    'infj',
    'infj',
    'intj',
    'infj',
    'intj',
  ]);
  // Of a type that nobody knows there is nothing to promise.
  expect(types([])).toEqual(signUpTeaserCards.map(({ mbti }) => mbti));
});

it('shows men women, and women men', () => {
  const [card] = signUpTeaserCards;
  if (!card) throw new Error('No cards');
  expect(resolveOppositeGenderProfile(card, 'M')).toBe(card.female);
  expect(resolveOppositeGenderProfile(card, 'F')).toBe(card.male);
});

import { initI18n } from '@/core/i18n';

import { selectProfileChips } from './boxes/selectProfileChips';
import { getLookupOfScore } from './card/lookupContext';
import { formatCountdown } from './frame/formatCountdown';
import { checkThresholdPercentage, isRefillDue } from './deckProgress';

beforeAll(() => initI18n('ko'));

test.each([
  [5, 25, 20],
  [10, 25, 40],
  [7, 25, undefined],
  [0, 25, undefined],
  [32, 40, 80],
  [3, 0, undefined],
])('after %d of %d ratings the user is told of %s percent', (currentCount, standardCount, told) => {
  const { isShow, currentPercentage } = checkThresholdPercentage({ currentCount, standardCount });
  expect(isShow ? currentPercentage : undefined).toBe(told);
});

test.each([
  [1, true, true],
  [5, true, false],
  [5, false, true],
  [4, false, false],
])('with %d cards, a man: %s, new ones are asked for: %s', (count, isMan, isDue) => {
  expect(isRefillDue(count, isMan)).toBe(isDue);
});

test.each([
  [20, false, undefined],
  [40, true, 'both'],
  [60, true, 'give_rating_60'],
  [80, true, undefined],
])('%d points, pages turned: %s, tell of a look as %s', (score, hasTurned, context) => {
  const turns = { hasTurnedBack: hasTurned, hasSeenLast: hasTurned };
  expect(getLookupOfScore(score, turns)).toBe(context);
});

test.each([
  ['2026-05-01T12:40:00', '00:40:00'],
  ['2026-05-01T11:00:00', '00:00:00'],
  ['2026-05-02T13:00:01', '01:00:01'],
])('until %s it is %s', (date, text) => {
  expect(formatCountdown(date, Date.parse('2026-05-01T12:00:00Z'))).toBe(text);
});

const profileShortFormAnswers = [{ answer: 'A' }, { answer: 'B' }];

test.each([
  [{ gender: 'M', height: 178 }, ['📏 178cm', 'A']],
  [{ gender: 'M', height: 177 }, ['A', 'B']],
  [{ gender: 'F', height: 180 }, ['A', 'B']],
  [{ gender: 'F', lifestyles: ['혼자 살아요'] }, ['혼자 살아요', 'A']],
] as const)('%j is described by %j', (person, chips) => {
  const { lifestyles = [], ...facts } = { lifestyles: [], ...person };
  expect(
    selectProfileChips({ ...facts, lifestyles: [...lifestyles], profileShortFormAnswers }),
  ).toEqual(chips);
});

import type { PersonalityTestEntry } from '@/core/session';

import {
  convertPersonalityTestIdsToDisplayItems,
  createTags,
  createVisibility,
  toggleVisibility,
} from './testVisibility';

const result = (personalityTestId: number, detail: number, title = '') =>
  ({
    personalityTestId,
    personalityTestDetailId: detail,
    personalityTestResultId: detail,
    categoryType: 'love',
    title,
  }) as PersonalityTestEntry;

test('a result that is hidden and shown again comes last', () => {
  const first = createVisibility(
    [result(2, 21), result(1, 11)],
    [1, 2, 3].map((id) => result(id, 0)),
  );
  expect(first).toEqual({ publicIds: [2, 1], privateIds: [3] });
  const hidden = toggleVisibility(first, 2);
  expect(hidden).toEqual({ publicIds: [1], privateIds: [3, 2] });
  expect(toggleVisibility(hidden, 2)).toEqual({ publicIds: [1, 2], privateIds: [3] });
});

test('of two results of one test the last is shown and the first is kept', () => {
  const results = [result(1, 11, 'old'), result(1, 12, 'new')];
  expect(createVisibility([], results).privateIds).toEqual([1]);
  const items = convertPersonalityTestIdsToDisplayItems([1, 9], results, false);
  expect(items.map(({ title }) => title)).toEqual(['new']);
  expect(createTags([1, 9], results)).toEqual([
    { personalityTestId: 1, personalityTestDetailId: 11, personalityTestResultId: 11 },
  ]);
});

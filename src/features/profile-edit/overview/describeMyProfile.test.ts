import type { ConsumableItem } from '@/core/api/records/store';

import { getDatingStyleNames, getPhotoSlots, isNicknameLocked } from './describeMyProfile';

test.each<[string, ConsumableItem, boolean]>([
  ['not known yet', { isConsumable: false }, true],
  ['paid in biscuits', { isConsumable: true, itemCategory: 'point', balance: 50 }, true],
  ['free once more', { isConsumable: true, itemCategory: 'goods', balance: 1 }, false],
  ['free no more', { isConsumable: true, itemCategory: 'goods', balance: 0 }, true],
])('a nickname change that is %s: locked is %p', (_, item, isLocked) => {
  expect(isNicknameLocked(item)).toBe(isLocked);
});

test('relationships come before dates, and words that are no longer offered are hidden', () => {
  const offered = { desiredRelationship: ['love', 'talks'], dateStyle: ['walks', 'food'] };
  expect(getDatingStyleNames(['food', 'talks', 'old', 'walks', 'love'], offered)).toEqual([
    'talks',
    'love',
    'food',
    'walks',
  ]);
});

test.each([0, 2, 7])('%i photos fill six places', (count) => {
  const paths = Array.from({ length: count }, (_, index) => `photo${index}`);
  const slots = getPhotoSlots(paths.map((path) => ({ path })));
  expect(slots).toHaveLength(6);
  expect(slots.filter(Boolean)).toEqual(paths.slice(0, 6));
});

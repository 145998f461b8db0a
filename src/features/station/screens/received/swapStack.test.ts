import type { StationItem } from '../../lists/stationItem';
import { dropExited, startStack, swapTo } from './swapStack';

const like = (profileId: number, subRelation = 'receive_like') =>
  ({ profileId, subRelation, mbti: 'enfp' }) as StationItem;

const drawn = (stack: ReturnType<typeof startStack>) =>
  stack.map(({ item, isExiting }) => `${item.profileId}${isExiting ? ' leaves' : ''}`);

test('a new like pushes the old card out, also when it comes from the same person', () => {
  const first = startStack(like(1));
  expect(swapTo(first, { ...like(1), isRead: true })).toBe(first);
  const spark = swapTo(first, like(1, 'receive_special_like'));
  expect(drawn(spark)).toEqual(['1 leaves', '1']);
  expect(drawn(dropExited(spark, 1))).toEqual(['1']);
});

test('a card that the server did not let go comes back while it is still leaving', () => {
  const passed = swapTo(startStack(like(1)), like(2));
  const refused = swapTo(passed, like(1));
  expect(drawn(refused)).toEqual(['1 leaves', '2 leaves', '1']);
  expect(drawn(dropExited(dropExited(refused, 1), 2))).toEqual(['1']);
  expect(new Set(refused.map(({ id }) => id)).size).toBe(3);
});

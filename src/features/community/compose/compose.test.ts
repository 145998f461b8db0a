import { isComplete, normalizeTitle } from './createRules';
import { buildReorderedAssets, findNewAssets, isOrderMatching } from './media/syncAssets';
import {
  getDropIndex,
  getScrollDirection,
  getTargetSlot,
  moveItem,
  type ScrollDirection,
} from './strip/stripGeometry';

test.each([
  ['\n\n  제목', '제목'],
  ['첫 줄\n둘째 줄 ', '첫 줄 둘째 줄 '],
  ['   ', ''],
])('the title %j becomes "%s"', (text, title) => expect(normalizeTitle(text)).toBe(title));

const draft = {
  title: '제목',
  content: ' 글 ',
  categoryId: 1,
  postType: 'normal' as const,
  regionCode: undefined,
  hasAllPhotos: true,
};

test.each([
  ['a title and a text', {}, true],
  ['no title', { title: '' }, false],
  ['blanks for a text', { content: ' \n' }, true],
  ['no text', { content: '' }, false],
  ['no category', { categoryId: undefined }, false],
  ['a photo that has not arrived', { hasAllPhotos: false }, false],
  ['a meeting nowhere', { postType: 'hangout' as const }, false],
  ['a meeting somewhere', { postType: 'hangout' as const, regionCode: 'S1' }, true],
])('a post with %s', (_, changes, isReady) =>
  expect(isComplete({ ...draft, ...changes })).toBe(isReady),
);

test('uploads follow the selection', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
  expect(findNewAssets([a, b, c], [b])).toEqual([a, c]);
  expect(buildReorderedAssets([c, a, b], [a, b])).toEqual([a, b]);
  expect(isOrderMatching([a, b], [b, a])).toBe(false);
});

test.each([
  [0, 40, 0],
  [0, 50, 1],
  [2, -500, 0],
  [1, 900, 2],
])('a photo from place %d, moved by %d, falls into place %d', (index, distance, place) =>
  expect(getDropIndex({ index, distance }, 3)).toBe(place),
);

test('photos make room when the dragged one has come halfway', () => {
  const slots = (distance: number) =>
    [1, 2].map((slot) => getTargetSlot(slot, { index: 0, distance }));
  expect([slots(43), slots(44), slots(131), slots(132)]).toEqual([
    [1, 2],
    [0, 2],
    [0, 2],
    [0, 1],
  ]);
  expect(getTargetSlot(0, { index: 1, distance: -44 })).toBe(1);
  expect(getTargetSlot(2, { index: -1, distance: 0 })).toBe(2);
});

test('a photo moves both ways in its list', () => {
  expect(moveItem(['a', 'b', 'c'], 0, 2)).toEqual(['b', 'c', 'a']);
  expect(moveItem(['a', 'b', 'c'], 2, 0)).toEqual(['c', 'a', 'b']);
});

test.each<[string, ScrollDirection, number, number, number, ScrollDirection]>([
  ['starts towards the right edge', 0, 250, 2, 0, 1],
  ['waits while the finger rests', 0, 250, 0.5, 0, 0],
  ['goes on while it rests', 1, 250, 0, 50, 1],
  ['stops when the finger turns back', 1, 250, -0.6, 50, 0],
  ['stops away from the edge', 1, 100, 0, 50, 0],
  ['ends at the end', 1, 250, 2, 100, 0],
  ['starts towards the left edge', 0, 50, -2, 100, -1],
  ['has nowhere to go at the start', 0, 50, -2, 0, 0],
])('the strip %s', (_, direction, itemLeft, moved, offset, next) =>
  expect(
    getScrollDirection({ direction, itemLeft, moved, offset, viewportWidth: 360, maxOffset: 100 }),
  ).toBe(next),
);

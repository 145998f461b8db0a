import type { CommunityPostSummary } from '@/core/api/records/community';

import { summarizeRegions } from './filter/summarizeRegions';
import { createFeedRows, createPostRows } from './list/feedRows';
import {
  getCategoryNameOfPath,
  getCategoryTabs,
  getTabAccess,
  isOtherMainTab,
} from './main/categories';

const posts = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id }) as CommunityPostSummary);

const row = (id: number) => `post-${id}`;
const six = [0, 1, 2, 3, 4, 5].map(row);

test.each([
  ['hangouts after the sixth post', { latestPosts: posts(7) }, [...six, 'banner-section', row(6)]],
  ['hangouts at the end of six', { latestPosts: posts(6) }, [...six, 'banner-section']],
  ['no hangouts after five', { latestPosts: posts(5) }, six.slice(0, 5)],
  ['no hangouts among hangouts', { latestPosts: posts(6), showBanner: false }, six],
  ['a post once', { latestPosts: [...posts(2), ...posts(1)] }, [row(0), row(1)]],
  ['nothing', { latestPosts: [] }, ['empty']],
  ['a failure in place of posts', { latestPosts: posts(2), isError: true }, ['latest-error']],
  ['a reload', { latestPosts: posts(2), isError: true, isLoading: true }, ['latest-skeleton']],
])('a feed shows %s', (_, changes, keys) => {
  const given = { bannerPosts: posts(1), isLoading: false, isError: false, ...changes };
  const rows = createFeedRows({ ...given, posts: createPostRows(given) });
  expect(rows.map(({ key }) => key)).toEqual(['header', 'filter', ...keys]);
});

test.each([
  [[], 0, undefined],
  [['S1'], 1, 'S1'],
  [['S'], 2, undefined],
  [['S', 'J1'], 3, undefined],
  // The only region of its group.
  [['J'], 1, 'J1'],
])('%j are %d places', (codes, count, onlyCode) => {
  const region = (code: string) => ({ code, name: code });
  const groups = [
    { ...region('S'), regions: [region('S1'), region('S2')] },
    { ...region('J'), regions: [region('J1')] },
  ];
  expect(summarizeRegions(groups, codes)).toEqual({ count, onlyCode });
});

test('until the server names the categories there are two, both open', () => {
  const tabs = getCategoryTabs([], (key) => key);
  expect(tabs.map(({ name, categoryId }) => [name, categoryId])).toEqual([
    ['mild', 1],
    ['spicy', 2],
  ]);
  expect(getTabAccess(tabs, undefined)).toEqual({ mild: true, spicy: true });
  expect(getTabAccess(tabs, { categoryAccess: { spicy: false } })).toEqual({
    mild: true,
    spicy: false,
  });
});

test.each([
  ['/main/community/spicy', 'spicy', false],
  ['/profile-card', 'mild', false],
  ['/community/detail', 'mild', false],
  ['/community', 'mild', false],
  ['/main/station/received', 'mild', true],
])('%s', (path, category, isOther) => {
  expect(getCategoryNameOfPath(path)).toBe(category);
  expect(isOtherMainTab(path)).toBe(isOther);
});

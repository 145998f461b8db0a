import { composeComment, normalizeComment } from './body/commentText';
import { buildCommunityPostShareUrl } from './buildCommunityPostShareUrl';
import { getSendLikeContent } from './requests/getSendLikeContent';

test.each([
  ['   앞의 빈칸', '앞의 빈칸'],
  ['첫째\n\n\n\n둘째\n\n셋째', '첫째\n\n둘째\n\n셋째'],
  ['\n 줄부터', '\n 줄부터'],
])('of %j the field keeps %j', (typed, kept) => {
  expect(normalizeComment(typed)).toBe(kept);
});

test.each([
  ['고래', ' 안녕하세요 ', '@고래 안녕하세요'],
  [undefined, ' 안녕하세요 ', '안녕하세요'],
  ['', '안녕하세요', '안녕하세요'],
])('an answer to %j is sent with its name', (nickname, text, content) => {
  expect(composeComment(text, nickname)).toBe(content);
});

const categories = [
  { id: 1, name: 'mild' as const, displayName: '순한맛', allowedTagTypes: [] },
  { id: 2, name: 'spicy' as const, displayName: '매운맛', allowedTagTypes: [] },
];

test.each([
  [{ categoryId: 2, postType: 'hangout' } as const, 'R19_hangout'],
  [{ categoryId: 2, postType: 'normal' } as const, 'R19'],
  [{ categoryId: 1, postType: 'hangout' } as const, 'mild_hangout'],
  [{ categoryId: 1, postType: 'normal' } as const, 'mild'],
  [{ categoryId: 3, postType: 'normal' } as const, undefined],
  [undefined, undefined],
])('analytics call %j %j', (post, content) => {
  expect(getSendLikeContent(categories, post)).toBe(content);
  expect(getSendLikeContent(undefined, post)).toBeUndefined();
});

test('a shared link leads the app to the post', () => {
  const link = buildCommunityPostShareUrl({
    baseUrl: 'https://link.example/community',
    postId: 12,
    categoryId: 2,
  });
  expect(new URL(link).searchParams.get('_dl')).toBe(
    'mirvo://community/detail?postId=12&categoryId=2',
  );
});

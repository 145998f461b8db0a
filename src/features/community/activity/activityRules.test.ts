import type { CommunityLikeRecord } from '@/core/api/records/community';

import { buildFriendSections, isEmptyPlaceholder } from './friends/friendSections';
import {
  getNotificationKind,
  getNotificationPost,
  joinLines,
} from './notifications/notificationKind';

test.each([
  ['send_community_like', false, 'openable'],
  ['send_community_like', true, 'viewable'],
  ['send_community_special_like', undefined, 'openable'],
  ['read_community_like', false, 'viewable'],
  ['connected', true, 'conversation'],
  ['post_comment', true, 'plain'],
] as const)('a %s (opened: %s) is %s', (type, isViewed, kind) => {
  expect(getNotificationKind({ type, metadata: { isViewed } })).toBe(kind);
});

test.each([
  ['post_upvote', { postId: '7', contentId: 8, categoryId: '2' }, { postId: 7, categoryId: 2 }],
  ['post_upvote', { contentId: '8', categoryId: 1 }, { postId: 8, categoryId: 1 }],
  ['post_comment', { contentId: 8 }, undefined],
  // Here the content is the request, not the post.
  ['send_community_like', { contentId: 8, categoryId: 1 }, undefined],
] as const)('the post of a %s with %j', (type, metadata, post) => {
  expect(getNotificationPost({ type, metadata })).toEqual(post);
});

test('a notification is one paragraph', () => {
  expect(joinLines('고래님이  \n\n  댓글을\r\n남겼어요.  끝')).toBe(
    '고래님이 댓글을 남겼어요.  끝',
  );
});

const likes = (count: number) =>
  Array.from({ length: count }, (_, likeId) => ({ likeId, userId: likeId }) as CommunityLikeRecord);

test.each([
  ['nothing at all', 0, 0, 0, []],
  ['one sent request that waits', 0, 1, 1, ['nobody', 1]],
  ['waiting requests only', 0, 0, 3, ['nobody', 0]],
  ['a received request only', 2, 0, 0, [2, 'nobody']],
])('%s', (_, received, sent, pendingTotalCount, rows) => {
  const sections = buildFriendSections({
    received: likes(received),
    sent: likes(sent),
    pendingTotalCount,
  });
  expect(
    sections.map(({ data }) => (data.some(isEmptyPlaceholder) ? 'nobody' : data.length)),
  ).toEqual(rows);
});

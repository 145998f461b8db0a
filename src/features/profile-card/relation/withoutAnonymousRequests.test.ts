import type { LikeEntry, RelationRecord } from '@/core/api/records/person';

import { withoutAnonymousRequests } from './withoutAnonymousRequests';

const [me, other] = [1, 2];

const like = (userId: number, more: Partial<LikeEntry> = {}): LikeEntry => ({
  id: userId,
  userId,
  profileId: userId,
  targetProfileId: 3 - userId,
  direction: 'send',
  category: 'like',
  path: 'nearby',
  isRead: false,
  updatedAt: '',
  ...more,
});
const anonymous = { path: 'community', property: { isViewed: false } };
const opened = { path: 'community', property: { isViewed: true } };

const up = (userId: number) => ({
  id: userId,
  type: 'up',
  userId,
  targetUserId: 3 - userId,
  targetProfileId: 3 - userId,
  isQaCard: false,
  updatedAt: '',
});

const asked = (
  subRelation: RelationRecord['subRelation'],
  likes: LikeEntry[],
  ...raters: number[]
): RelationRecord => ({
  relation: 'like',
  subRelation,
  data: { likes, ratings: raters.map(up) },
});

test.each<[string, RelationRecord, string | undefined, number]>([
  ['asked on the board', asked('send_like', [like(me, anonymous)]), undefined, 0],
  ['are asked there', asked('receive_like', [like(other, anonymous)]), undefined, 0],
  ['are rated and asked', asked('receive_like', [like(other, anonymous)], other), 'rated_up', 0],
  ['rate each other too', asked('send_like', [like(me, anonymous)], me, other), 'both_up', 0],
  ['have consented', asked('receive_like', [like(other, opened)]), 'receive_like', 1],
  [
    'are liked by face as well',
    asked('send_like', [like(me, anonymous), like(other, { category: 'special_like' })]),
    'receive_special_like',
    1,
  ],
])('a card shows as much as faces may know when they %s', (_, record, subRelation, likes) => {
  const shown = withoutAnonymousRequests(record, other);
  expect(shown.subRelation).toBe(subRelation);
  expect(shown.data?.likes).toHaveLength(likes);
});

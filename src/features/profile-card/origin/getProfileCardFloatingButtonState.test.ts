import type { LikeEntry, RelationRecord } from '@/core/api/records/person';

import { getProfileCardFloatingButtonState } from './getProfileCardFloatingButtonState';

const me = { userId: 1, profileId: 11 };
const them = { userId: 2, profileId: 22 };

const sent = (like: Partial<LikeEntry>): LikeEntry => ({
  ...me,
  id: 1,
  targetProfileId: them.profileId,
  direction: 'send',
  category: 'like',
  isRead: false,
  updatedAt: '',
  ...like,
});

const liked = (subRelation: RelationRecord['subRelation'], ...likes: LikeEntry[]) =>
  ({ relation: 'like', subRelation, data: { likes } }) satisfies RelationRecord;

const received = liked('receive_like', sent(them));
const unseen = { property: { isViewed: false } };

test.each<[string, RelationRecord | null, string | undefined, string[]]>([
  ['a stranger', null, undefined, ['like', 'spark']],
  ['somebody rated', { relation: 'rating', subRelation: 'both_up' }, 'explore', ['like', 'spark']],
  ['a friend', { relation: 'connection' }, 'recommendation', []],
  ['who has sent a like', received, 'chat-list', ['accept']],
  ['who has seen my like', liked('send_like', sent({})), 'nearby', ['spark']],
  ['who has not seen it yet', liked('send_like', sent(unseen)), 'nearby', ['like', 'spark']],
  [
    'who has seen my spark',
    liked('send_special_like', sent({ category: 'special_like' })),
    undefined,
    ['spark', 'sent'],
  ],
  [
    'who has not seen my spark yet',
    liked('send_special_like', sent({ category: 'special_like', ...unseen })),
    undefined,
    ['like', 'spark'],
  ],
  ['a stranger in the chats', null, 'chat-room', []],
  ['a stranger from the board', null, 'community', []],
  ['whose like has gone meanwhile', null, 'station-receive-like', ['like']],
  ['from the sent likes', null, 'station-send-like', ['spark']],
])('the card of %s offers', (_, relation, funnel, offers) => {
  const state = getProfileCardFloatingButtonState({
    relation,
    funnel,
    myUserId: me.userId,
    targetProfileId: them.profileId,
  });
  expect(state).toEqual({
    showAcceptButton: offers.includes('accept'),
    showSendLikeButton: offers.includes('like'),
    showSpecialLikeButton: offers.includes('spark'),
    hasSentSpecialLike: offers.includes('sent'),
  });
});

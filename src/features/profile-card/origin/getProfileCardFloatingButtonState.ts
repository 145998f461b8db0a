import type { LikeEntry, RelationRecord } from '@/core/api/records/person';

import { invalidSendLikeFunnelList, invalidSendSpecialLikeFunnelList } from './origins';

export type FloatingButtonState = {
  showAcceptButton: boolean;
  showSendLikeButton: boolean;
  showSpecialLikeButton: boolean;
  hasSentSpecialLike: boolean;
};

type Card = {
  relation: RelationRecord | null;
  funnel?: string;
  myUserId?: number;
  targetProfileId: number;
};

const noButtons: FloatingButtonState = {
  showAcceptButton: false,
  showSendLikeButton: false,
  showSpecialLikeButton: false,
  hasSentSpecialLike: false,
};

/** Whether the user has sent a like that the receiver hasn't looked at yet; there can be no other. */
export const hasPendingLike = (
  likes: readonly LikeEntry[] = [],
  myUserId: number | undefined,
): boolean =>
  likes.some(({ userId, property }) => userId === myUserId && property?.isViewed === false);

/** What the user can do about the person at the moment. */
export function getProfileCardFloatingButtonState({
  relation: record,
  funnel = '',
  myUserId,
  targetProfileId,
}: Card): FloatingButtonState {
  const { relation, subRelation, data } = record ?? {};
  if (relation === 'connection') return noButtons;
  if (relation === 'like' && /^receive_/.test(subRelation ?? '')) {
    return { ...noButtons, showAcceptButton: true };
  }
  const likes = data?.likes ?? [];
  const isPending = hasPendingLike(likes, myUserId);
  const isSeen = relation === 'like' && /^send_/.test(subRelation ?? '') && !isPending;
  return {
    showAcceptButton: false,
    showSendLikeButton: !invalidSendLikeFunnelList.includes(funnel) && !isSeen,
    showSpecialLikeButton: !invalidSendSpecialLikeFunnelList.includes(funnel),
    hasSentSpecialLike:
      !isPending &&
      likes.some(
        (like) => like.category === 'special_like' && like.targetProfileId === targetProfileId,
      ),
  };
}

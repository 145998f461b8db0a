import type { CommunityLikeRecord } from '@/core/api/records/community';

export type FriendSectionType = 'received' | 'sent';

export type FriendSection = { sectionType: FriendSectionType; data: CommunityLikeRecord[] };

const NOBODY = -1;

/** Stands in a section without requests, which would otherwise be a title without anything below. */
const placeholder: CommunityLikeRecord = {
  likeId: NOBODY,
  userId: NOBODY,
  profileId: NOBODY,
  nickname: '',
  personalityTag: '',
  gender: 'M',
  isRead: false,
  isViewed: false,
  profileImage: null,
  sourceType: 'post',
  category: 'like',
  message: null,
  createdAt: '',
  postId: null,
  categoryId: null,
  expiresAt: '',
};

export const isEmptyPlaceholder = ({ likeId, userId }: CommunityLikeRecord) =>
  likeId === NOBODY && userId === NOBODY;

/** One waiting request stands among the others; more than one have a screen of their own. */
export const hasOwnPendingScreen = (pendingTotalCount: number) => pendingTotalCount > 1;

type FriendRequests = Record<FriendSectionType, CommunityLikeRecord[]> & {
  pendingTotalCount: number;
};

/** Nothing when nobody has asked anybody. */
export function buildFriendSections({
  received,
  sent,
  pendingTotalCount,
}: FriendRequests): FriendSection[] {
  if (received.length + sent.length + pendingTotalCount === 0) return [];
  const orPlaceholder = (likes: CommunityLikeRecord[]) =>
    likes.length > 0 ? likes : [placeholder];
  return [
    { sectionType: 'received', data: orPlaceholder(received) },
    {
      sectionType: 'sent',
      data: hasOwnPendingScreen(pendingTotalCount) ? sent : orPlaceholder(sent),
    },
  ];
}

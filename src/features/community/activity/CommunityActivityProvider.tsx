import { createContext, useContext, type PropsWithChildren } from 'react';

import type { CommunityActivityRecord, CommunityLikeRecord } from '@/core/api/records/community';
import { DevError } from '@/core/errors';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { openCommunityProfile } from '@/features/community/core/openCommunityProfile';
import { useCommunityOpenProfile } from '@/features/community/core';

import { useCategoryDisplayName } from '../post/useCategoryDisplayName';
import { getNotificationPost } from './notifications/notificationKind';
import { useOpenActivityPost } from './useOpenActivityPost';

function useCommunityActivity() {
  const { openProfileBottomSheet } = useCommunityOpenProfile();
  const openPost = useOpenActivityPost();
  return {
    handleBack: () => safeRouter.dismiss(),
    handleNotificationPress: (notification: CommunityActivityRecord) =>
      openPost(getNotificationPost(notification)),
    handleOpenConversation: () => safeRouter.dismissTo(ScreenName.ChatTabScreen),
    handleOpenProfileBottomSheet: ({ metadata, personalityTag }: CommunityActivityRecord) =>
      openProfileBottomSheet({
        likeId: Number(metadata.contentId),
        nickname: metadata.actorNickname ?? '',
        gender: metadata.actorGender ?? 'M',
        personalityTag: personalityTag ?? '',
        profileImage: metadata.actorProfileImage ?? undefined,
      }),
    handleOpenProfileBottomSheetForLike: (like: CommunityLikeRecord) =>
      openProfileBottomSheet({
        likeId: like.likeId,
        nickname: like.nickname,
        gender: like.gender,
        personalityTag: like.personalityTag,
        profileImage: like.profileImage ?? undefined,
      }),
    handleViewLikePost: (like: CommunityLikeRecord) => openPost(like),
    handleViewProfile: openCommunityProfile,
    handleOpenSentPendingScreen: () => safeRouter.navigate(ScreenName.CommunitySentPendingScreen),
    getCategoryDisplayName: useCategoryDisplayName(),
  };
}

const CommunityActivityContext = createContext<ReturnType<typeof useCommunityActivity> | undefined>(
  undefined,
);

export function useCommunityActivityContext() {
  const activity = useContext(CommunityActivityContext);
  if (!activity) {
    throw new DevError('useCommunityActivityContext must be used within CommunityActivityProvider');
  }
  return activity;
}

export const CommunityActivityProvider = ({ children }: PropsWithChildren) => (
  <CommunityActivityContext value={useCommunityActivity()}>{children}</CommunityActivityContext>
);

import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useDataSource } from '@/core/api';
import type { CommunityAuthor, CommunityLikeRecord } from '@/core/api/records/community';
import { useCommunityFriendRequestCacheAction } from '@/features/community/core';
import { AuthorColumn } from '@/features/community/parts/AuthorColumn';
import { useLikes } from '@/people/deeds/useLikes';

import { useCommunitySendLikeContent } from './useCommunitySendLikeContent';

type CommunityFriendRequestTarget = Pick<CommunityAuthor, 'personalityTag' | 'gender'> & {
  targetProfileId: number;
  targetNickname: string;
  sourceType: CommunityLikeRecord['sourceType'];
  /** Of the post, the comment or the vote. */
  sourceId: number;
};

/** `commentId` is that of the comment, or of the comment whose voter is asked. */
export type SendFriendRequest = (
  target: CommunityFriendRequestTarget,
  commentId?: number,
) => Promise<void>;

type Post = { postId: number; includeRecommended: boolean };

/** Asks somebody on a post's page to be friends. Never fails: whatever went wrong has been told. */
export function useCommunityDetailFriendRequest({ postId, includeRecommended }: Post) {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const { askOnBoard } = useLikes();
  const content = useCommunitySendLikeContent(postId, includeRecommended);
  const cache = useCommunityFriendRequestCacheAction();

  const describe = async (targetProfileId: number) => {
    // Only analytics need it, so it is fetched while the user decides.
    const profile = await apiClient.profile
      .getHiddenProfile(targetProfileId)
      .catch(() => undefined);
    return profile && { source: 'community', content, profile: profile.data };
  };

  const handleFriendRequest: SendFriendRequest = async (target, commentId) => {
    const { targetProfileId, targetNickname, sourceType, sourceId, ...looks } = target;
    const isAsked = await askOnBoard({
      targetProfileId,
      path: 'community',
      tags: null,
      targetNickname,
      sourceType,
      sourceId: String(sourceId),
      customHeaderComponent: (
        <AuthorColumn nickname={targetNickname} {...looks} containerStyle={styles.header} />
      ),
      likeDescription: t('상대가 내 프로필을 열면\n나도 상대의 프로필을 볼 수 있어요.t'),
      specialLikeDescription: t(
        '메시지와 함께 스파크를 보내면\n상대가 내 친구 신청을 가장 먼저 확인할 수 있어요.t',
      ),
      event: describe(targetProfileId),
    });
    if (!isAsked) return;
    const person = { postId, profileId: targetProfileId, nickname: targetNickname };
    cache.updatePostAuthorCanSendLikeInCache(person);
    cache.updateCommentCanSendLikeInCache(person);
    cache.updateVoterCanSendLikeInCache({ ...person, commentId });
  };

  return { handleFriendRequest };
}

const styles = StyleSheet.create({ header: { paddingTop: 8, paddingBottom: 16 } });

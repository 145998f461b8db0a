import { useCommunityMetadataQuery, useCommunityPostDetailQuery } from '@/features/community/core';

import { getSendLikeContent } from './getSendLikeContent';

export function useCommunitySendLikeContent(postId: number, includeRecommended: boolean) {
  const { data: metadata } = useCommunityMetadataQuery();
  const { data: post } = useCommunityPostDetailQuery({ postId, includeRecommended });
  return getSendLikeContent(metadata?.categories, post);
}

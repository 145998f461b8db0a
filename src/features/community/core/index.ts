/** What the community's screens read and change. */
export {
  useCommunityActivityInfiniteQuery,
  useCommunityReceivedLikesInfiniteQuery,
  useCommunitySentLikesInfiniteQuery,
} from './activityQueries';
export {
  useBlockCommunityUserMutation,
  useCommunityLikeOpenProfileMutation,
  useCommunityReportMutation,
  useCreateCommunityCommentMutation,
  useCreateCommunityPostMutation,
  useCreateCommunityUserMutation,
  useDeleteCommunityCommentMutation,
  useDeleteCommunityPostMutation,
  useUpdateCommunityNicknameMutation,
  useUpdateCommunityPersonalityTagMutation,
} from './communityMutations';
export {
  useCommunityCommentListInfiniteQuery,
  useCommunityCommentRepliesQuery,
  useCommunityCommentVotersInfiniteQuery,
  useCommunityMyCommentListInfiniteQuery,
  useCommunityMyPostListInfiniteQuery,
  useCommunityMyUpvotedPostsInfiniteQuery,
  useCommunityPostDetailQuery,
  useCommunityPostListInfiniteQuery,
  useCommunityPostVotersInfiniteQuery,
} from './postQueries';
export { formatRegionLabel } from './regions/regionNames';
export { useCommunityBadgeQuery } from './useCommunityBadgeQuery';
export { useCommunityCommentCacheAction } from './useCommunityCommentCacheAction';
export { useCommunityFriendRequestCacheAction } from './useCommunityFriendRequestCacheAction';
export { useCommunityIdentity } from './useCommunityIdentity';
export { useCommunityMetadataQuery } from './useCommunityMetadataQuery';
export { useCommunityOpenPersonalityTest } from './useCommunityOpenPersonalityTest';
export { useCommunityOpenProfile } from './useCommunityOpenProfile';
export { useCommunityPostCacheAction } from './useCommunityPostCacheAction';
export { useCommunityRegions } from './useCommunityRegions';
export { useCommunityReportBottomSheet } from './useCommunityReportBottomSheet';
export { useCommunitySuspensionQuery } from './useCommunitySuspensionQuery';
export { useCommunitySuspensionState } from './useCommunitySuspensionState';
export { useCommunityUserInit } from './useCommunityUserInit';
export { useCommunityUserPersonality } from './useCommunityUserPersonality';
export { useCommunityUserQuery } from './useCommunityUserQuery';
export { useCommunityVoteCacheAction } from './useCommunityVoteCacheAction';
export { useRemoveCommunityTabBadgeOnView } from './useRemoveCommunityTabBadgeOnView';
export { useCommunityCommentVoteMutation, useCommunityPostVoteMutation } from './voteMutations';

/** What the community's screens read and change. */
export {
  useCommunityActivityInfiniteQuery,
  useCommunityReceivedLikesInfiniteQuery,
  useCommunitySentLikesInfiniteQuery,
} from './activityQueries';
export {
  useBlockCommunityUserMutation,
  useCreateCommunityCommentMutation,
  useCreateCommunityPostMutation,
  useDeleteCommunityCommentMutation,
  useDeleteCommunityPostMutation,
  useUpdateCommunityNicknameMutation,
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
export { useCommunityBadgeQuery } from './useCommunityBadgeQuery';
export { useCommunityFriendRequestCacheAction } from './useCommunityFriendRequestCacheAction';
export { useCommunityIdentity } from './useCommunityIdentity';
export { useCommunityMetadataQuery } from './useCommunityMetadataQuery';
export { useCommunityOpenPersonalityTest } from './useCommunityOpenPersonalityTest';
export { useCommunityOpenProfile } from './useCommunityOpenProfile';
export { useCommunityPostCacheAction } from './useCommunityPostCacheAction';
export { useCommunityRegions } from './useCommunityRegions';
export { useCommunityReportBottomSheet } from './useCommunityReportBottomSheet';
export { useCommunityUserInit } from './useCommunityUserInit';
export { useCommunityUserPersonality } from './useCommunityUserPersonality';
export { useCommunityUserQuery } from './useCommunityUserQuery';
export { useRemoveCommunityTabBadgeOnView } from './useRemoveCommunityTabBadgeOnView';
export { useCommunityCommentVoteMutation, useCommunityPostVoteMutation } from './voteMutations';

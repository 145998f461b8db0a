import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { Gender } from '@/core/api/records/common';
import type {
  CommunityCommentRecord,
  CommunityPostListType,
  CommunityPostRecord,
  CommunityPostType,
} from '@/core/api/records/community';

import type { QueryChoices } from './queryOptions';
import { useCommunityData } from './useCommunityData';
import { useCommunityPages, type PagedChoices } from './useCommunityPages';

type PostDetailChoices = QueryChoices<CommunityPostRecord> & {
  postId: number;
  includeRecommended?: boolean;
};

/** One post. With and without recommended posts it is one entry: the last answer counts. */
export function useCommunityPostDetailQuery({
  postId,
  includeRecommended = true,
  ...options
}: PostDetailChoices) {
  const { communityApi } = useCommunityData();
  return useQuery({
    ...options,
    queryKey: createQueryKey('CommunityPostDetail', { postId }),
    queryFn: async () => (await communityApi.getPostDetail({ postId, includeRecommended })).data,
  });
}

type CommunityPostFilter = {
  categoryId: number;
  type: CommunityPostListType;
  personalityTag?: string;
  postType?: CommunityPostType;
  regionCodes?: readonly string[];
  gender?: Gender;
};

export function useCommunityPostListInfiniteQuery({
  categoryId,
  type,
  personalityTag,
  postType,
  regionCodes,
  gender,
  ...choices
}: CommunityPostFilter & PagedChoices) {
  const { communityApi } = useCommunityData();
  const filter = { categoryId, type, personalityTag, postType, regionCodes, gender };
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityPostList', filter),
    loadPage: (cursor) => communityApi.getPostList({ ...filter, ...cursor }),
    cursorAfter: ({ id, feedScore }) => ({
      lastId: id,
      lastFeedScore: type === 'default' ? feedScore : undefined,
    }),
  });
}

export function useCommunityMyPostListInfiniteQuery(choices: PagedChoices = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityMyPostList'),
    loadPage: (cursor) => communityApi.getMyPostList({ ...cursor }),
    cursorAfter: ({ id }) => ({ lastId: id }),
  });
}

export function useCommunityMyUpvotedPostsInfiniteQuery(choices: PagedChoices = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityMyUpvotedPosts'),
    loadPage: (cursor) => communityApi.getMyUpvotedPosts({ ...cursor }),
    cursorAfter: ({ voteId }) => ({ lastId: voteId }),
  });
}

export function useCommunityCommentListInfiniteQuery({
  postId,
  ...choices
}: PagedChoices & { postId: number }) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityCommentList', { postId }),
    loadPage: (cursor) => communityApi.getCommentList({ postId, ...cursor }),
    cursorAfter: ({ id }) => ({ lastId: id }),
  });
}

export type CommunityReplies = { items: CommunityCommentRecord[] };

type RepliesChoices = QueryChoices<CommunityReplies> & {
  postId: number;
  /** Of the top-level comment. */
  commentId: number;
};

/** Every reply to one comment. */
export function useCommunityCommentRepliesQuery({ postId, commentId, ...options }: RepliesChoices) {
  const { communityApi } = useCommunityData();
  return useQuery({
    ...options,
    queryKey: createQueryKey('CommunityCommentReplies', { postId, commentId }),
    queryFn: async () => (await communityApi.getCommentReplies({ postId, commentId })).data,
  });
}

export function useCommunityMyCommentListInfiniteQuery(choices: PagedChoices = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityMyCommentList'),
    loadPage: (cursor) => communityApi.getMyCommentList({ ...cursor }),
    cursorAfter: ({ id }) => ({ lastId: id }),
  });
}

export function useCommunityPostVotersInfiniteQuery({
  postId,
  ...choices
}: PagedChoices & { postId: number }) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityPostVoters', { postId }),
    loadPage: (cursor) => communityApi.getPostVoters({ postId, ...cursor }),
    cursorAfter: ({ id }) => ({ lastId: id }),
  });
}

export function useCommunityCommentVotersInfiniteQuery({
  postId,
  commentId,
  ...choices
}: PagedChoices & { postId: number; commentId: number }) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityCommentVoters', { postId, commentId }),
    loadPage: (cursor) => communityApi.getCommentVoters({ postId, commentId, ...cursor }),
    cursorAfter: ({ id }) => ({ lastId: id }),
  });
}

import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type {
  CommunityCommentRecord,
  CommunityMyCommentRecord,
} from '@/core/api/records/community';

import { patchCachedItems, readCachedItems, type CommunityPages } from './cachedPages';
import { patchQueriesForGood } from './patchQueries';
import type { CommunityReplies } from './postQueries';

type CommentUpdate = (comment: CommunityCommentRecord) => CommunityCommentRecord;

/** The comments of one post, or of all posts; the replies of one comment, or of all. */
type CommentFilter = { postId?: number; commentId?: number };

/** Changes the comments of the list, and the replies that are shown right below them. */
export function patchCommentList(
  queryClient: QueryClient,
  { postId }: CommentFilter,
  update: CommentUpdate,
) {
  const filter = postId === undefined ? [] : [{ postId }];
  patchCachedItems<CommunityCommentRecord>(
    queryClient,
    createQueryKey('CommunityCommentList', ...filter),
    (comments) =>
      comments.map((comment) => {
        const updated = update(comment);
        return { ...updated, children: updated.children?.map(update) };
      }),
  );
}

/** Changes the replies of comments that were opened in full. */
export function patchReplies(
  queryClient: QueryClient,
  filter: CommentFilter,
  update: CommentUpdate,
) {
  const params = Object.keys(filter).length === 0 ? [] : [filter];
  patchQueriesForGood<CommunityReplies>(
    queryClient,
    createQueryKey('CommunityCommentReplies', ...params),
    (replies) => ({ ...replies, items: replies.items.map(update) }),
  );
}

const threadsOf = (queryClient: QueryClient) =>
  queryClient
    .getQueriesData<CommunityPages<CommunityCommentRecord>>({
      queryKey: QueryKey.CommunityCommentList,
    })
    .map(([[, filter], list]) => ({
      postId: (filter as { postId: number }).postId,
      comments: list?.pages.flatMap(({ data }) => data.items) ?? [],
    }));

const openedRepliesOf = (queryClient: QueryClient) =>
  queryClient
    .getQueriesData<CommunityReplies>({ queryKey: QueryKey.CommunityCommentReplies })
    .map(([[, filter], replies]) => ({
      ...(filter as { postId: number; commentId: number }),
      replies: replies?.items ?? [],
    }));

/** All that the app has loaded. */
export const readComments = (
  queryClient: QueryClient,
): (CommunityCommentRecord | CommunityMyCommentRecord)[] => [
  ...threadsOf(queryClient).flatMap(({ comments }) =>
    comments.flatMap((comment) => [comment, ...(comment.children ?? [])]),
  ),
  ...openedRepliesOf(queryClient).flatMap(({ replies }) => replies),
  ...readCachedItems<CommunityMyCommentRecord>(queryClient, QueryKey.CommunityMyCommentList),
];

type CommentPlace = {
  postId: number;
  comment: CommunityCommentRecord;
  /** Of a reply. */
  parentId?: number;
  /** The comment before it, where the server's page with it begins. */
  lastId?: number;
};

/** Where a loaded comment stands, to ask the server for it. */
export function findComment(queryClient: QueryClient, commentId: number): CommentPlace | undefined {
  const isIt = ({ id }: CommunityCommentRecord) => id === commentId;
  for (const { postId, comments } of threadsOf(queryClient)) {
    for (const [index, parent] of comments.entries()) {
      if (isIt(parent)) return { postId, comment: parent, lastId: comments[index - 1]?.id };
      const comment = parent.children?.find(isIt);
      if (comment) return { postId, comment, parentId: parent.id };
    }
  }
  for (const { postId, commentId: parentId, replies } of openedRepliesOf(queryClient)) {
    const comment = replies.find(isIt);
    if (comment) return { postId, comment, parentId };
  }
  return undefined;
}

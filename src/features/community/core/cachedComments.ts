import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityCommentRecord } from '@/core/api/records/community';

import { patchCachedItems } from './cachedPages';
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

import { useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useRef, useState, type RefObject } from 'react';
import type { FlatList } from 'react-native';

import { createQueryKey } from '@/core/api';
import type { CommunityCommentRecord } from '@/core/api/records/community';
import { sleep } from '@/core/sleep';
import type { useCommunityCommentListInfiniteQuery } from '@/features/community/core';
import type { CommunityPages } from '@/features/community/core/cachedPages';

const ROWS_APPEAR_MS = 100;
/** Once all is loaded, the last rows are drawn and measured by then. */
const ROWS_REST_MS = 500;

type ShowWrittenOptions = {
  postId: number;
  commentList: ReturnType<typeof useCommunityCommentListInfiniteQuery>;
  listRef: RefObject<FlatList<CommunityCommentRecord> | null>;
};

/** Brings a comment that the user has just written into sight. */
export function useShowWritten({ postId, commentList, listRef }: ShowWrittenOptions) {
  const queryClient = useQueryClient();
  const [answeredCommentId, setAnsweredCommentId] = useState<number>();
  const queryKey = createQueryKey('CommunityCommentList', { postId });
  /**
   * The comment that stays in sight while rows come and grow: the written one, or that of its thread. A thread
   * whose new reply is still loading would move the list twice.
   */
  const followed = useRef<{ id: number; isLoaded: boolean }>(undefined);

  const readComments = () =>
    queryClient
      .getQueryData<CommunityPages<CommunityCommentRecord>>(queryKey)
      ?.pages.flatMap(({ data }) => data.items) ?? [];

  /** Joins loads that are under way; a thread without its own list has nothing to wait for. */
  const waitFor = async (key: QueryKey) => {
    await queryClient.refetchQueries({ queryKey: key, type: 'active' }, { cancelRefetch: false });
    await sleep(ROWS_APPEAR_MS);
  };

  const scrollToFollowed = () => {
    if (!followed.current?.isLoaded) return;
    const index = readComments().findIndex(({ id }) => id === followed.current?.id);
    // The newest reply is the last one of its thread.
    if (index >= 0) listRef.current?.scrollToIndex({ index, viewPosition: 1, animated: true });
  };

  const stopFollowing = () => void (followed.current = undefined);

  /** Its place is the server's choice, and may be on a page that isn't there yet. */
  const findNew = async (content: string, known: ReadonlySet<number>) => {
    let count = -1;
    for (;;) {
      const comments = readComments();
      const written = comments.find(
        ({ id, isMine, ...comment }) => isMine && comment.content === content && !known.has(id),
      );
      if (written || comments.length === count) return written?.id;
      count = comments.length;
      await commentList.handleFetchNextPage();
      await sleep(ROWS_APPEAR_MS);
    }
  };

  return {
    /** The thread that the user has written in last: it shows all of its replies. */
    answeredCommentId,
    /** For the list, whenever its content has another size. */
    keepWrittenInSight: scrollToFollowed,
    /** For the list, when the user moves it. */
    leaveWritten: stopFollowing,
    /** Call it before the comment is sent, and what it gives once the server has it. */
    prepareToShow: (content: string, parentId: number | undefined) => {
      const known = new Set(readComments().map(({ id }) => id));
      return async () => {
        await waitFor(queryKey);
        const id = parentId ?? (await findNew(content, known));
        // The list may have failed to load anew, or somebody has deleted the thread meanwhile.
        if (id === undefined) return;
        const written = { id, isLoaded: false };
        followed.current = written;
        if (parentId !== undefined) {
          setAnsweredCommentId(parentId);
          await sleep(ROWS_APPEAR_MS);
          await waitFor(createQueryKey('CommunityCommentReplies', { postId, commentId: parentId }));
        }
        written.isLoaded = true;
        scrollToFollowed();
        await sleep(ROWS_REST_MS);
        if (followed.current === written) stopFollowing();
      };
    },
  };
}

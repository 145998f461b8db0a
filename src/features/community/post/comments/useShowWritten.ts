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
  const [answeredCommentIds, setAnsweredCommentIds] = useState<readonly number[]>([]);
  const queryKey = createQueryKey('CommunityCommentList', { postId });
  /**
   * What has been sent last, until the user moves the list. `id` is the comment that stays in sight while rows
   * come and grow: the written one, or that of its thread. It is given once all has loaded, as a thread whose
   * new reply is still loading would move the list twice.
   */
  const followed = useRef<{ id?: number }>(undefined);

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
    if (followed.current?.id === undefined) return;
    const index = readComments().findIndex(({ id }) => id === followed.current?.id);
    // The newest reply is the last one of its thread.
    if (index >= 0) listRef.current?.scrollToIndex({ index, viewPosition: 1, animated: true });
  };

  const stopFollowing = () => void (followed.current = undefined);

  /** Its place is the server's choice, and may be on a page that isn't there yet. */
  const findNew = async (content: string, known: ReadonlySet<number>, isWanted: () => boolean) => {
    let count = -1;
    while (isWanted()) {
      const comments = readComments();
      const written = comments.find(
        ({ id, isMine, ...comment }) => isMine && comment.content === content && !known.has(id),
      );
      if (written || comments.length === count) return written?.id;
      count = comments.length;
      await commentList.handleFetchNextPage();
      await sleep(ROWS_APPEAR_MS);
    }
    return undefined;
  };

  return {
    /** The threads that the user has written in: they show all of their replies. */
    answeredCommentIds,
    /** For the list, whenever its content has another size. */
    keepWrittenInSight: scrollToFollowed,
    /** For the list, when the user moves it. */
    leaveWritten: stopFollowing,
    /** Call it before the comment is sent, and what it gives once the server has it. */
    prepareToShow: (content: string, parentId: number | undefined) => {
      const known = new Set(readComments().map(({ id }) => id));
      const written: { id?: number } = {};
      followed.current = written;
      const isWanted = () => followed.current === written;
      return async () => {
        await waitFor(queryKey);
        const id = parentId ?? (await findNew(content, known, isWanted));
        // The list may have failed to load anew, or somebody has deleted the thread meanwhile.
        if (id === undefined) return;
        if (parentId !== undefined) {
          setAnsweredCommentIds((ids) => [...ids, parentId]);
          await sleep(ROWS_APPEAR_MS);
          await waitFor(createQueryKey('CommunityCommentReplies', { postId, commentId: parentId }));
        }
        written.id = id;
        scrollToFollowed();
        await sleep(ROWS_REST_MS);
        if (isWanted()) stopFollowing();
      };
    },
  };
}

import type { QueryClient } from '@tanstack/react-query';

import { QueryKey } from '@/core/api';
import type { CommunityPostRecord, CommunityPostSummary } from '@/core/api/records/community';
import { parseServerTime } from '@/core/dates/serverTime';

import { readComments } from './cachedComments';
import { readCachedItems } from './cachedPages';

type Written = { createdAt: string };

const timeOf = ({ createdAt }: Written) => parseServerTime(createdAt).valueOf();

const readPosts = (queryClient: QueryClient): Written[] => [
  ...[QueryKey.CommunityPostList, QueryKey.CommunityMyPostList].flatMap((queryKey) =>
    readCachedItems<CommunityPostSummary>(queryClient, queryKey),
  ),
  ...queryClient
    .getQueriesData<CommunityPostRecord>({ queryKey: QueryKey.CommunityPostDetail })
    .flatMap(([, post]) => post ?? []),
];

/**
 * Tells what is written from now on from what said the same before. Only the server's times count, as the
 * device's clock may be wrong: new is what is younger than all that the app has loaded.
 */
export function createIsNewOnBoard(queryClient: QueryClient): (written: Written) => boolean {
  const known = [...readPosts(queryClient), ...readComments(queryClient)].map(timeOf);
  const newest = Math.max(...known.filter(Number.isFinite));
  return (written) => timeOf(written) > newest;
}

import { createQueryKey, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { TagCard, TagCardPage } from '@/core/api/records/match';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

type CardPage = ApiBody<TagCardPage>;

const PAGE_SIZE = 40;

const getNextPageParam = ({ data: { hasNext, cursor } }: CardPage) =>
  hasNext ? JSON.stringify(cursor) : undefined;

const extractItems = (pages: CardPage[]) => pages.flatMap(({ data }) => data.cards);

/**
 * The people with a tag, and what the user thinks of it. Without `enabled` it only reads and edits what the
 * tag's screen has loaded.
 */
export function useExploreMatchTagCardList({
  tagId,
  enabled = false,
}: {
  tagId: number;
  enabled?: boolean;
}) {
  const { apiClient } = useDataSource();
  const queryKey = createQueryKey('ExploreMatchTagCardList', { tagId });

  const { items, rawData, query, handleRefetch } = useInfiniteList<CardPage, TagCard, string>({
    queryKey,
    queryFn: (cursor) => apiClient.match.getMatchTagCards({ tagId, limit: PAGE_SIZE, cursor }),
    getNextPageParam,
    extractItems,
    enabled,
    staleTime: 60_000,
    gcTime: 70_000,
  });

  const summary = rawData?.pages[0]?.data;
  return {
    cardList: items,
    oppositeGenderCount: summary?.oppositeGenderCount ?? 0,
    myReviewRating: summary?.myReview?.rating ?? 0,
    myReviewComment: summary?.myReview?.comment ?? '',
    query,
    handleRefetch,
  };
}

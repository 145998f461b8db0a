import { useQueryClient, type InfiniteData } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { ExploreTagItem, TagCategory, TagRankPage } from '@/core/api/records/tag';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

import { addOpenedTag, getOpenedTags, resetTagBadgeIfNeeded } from './openedTags';

type RankPage = ApiBody<TagRankPage>;

type RankFilter = {
  /** JSON text of the own tags by category. */
  myTag?: string;
  category?: TagCategory;
  /** Whether the user comes because of the tab's badge. */
  isFirstCalled?: boolean;
};

const PAGE_SIZE = 40;

const editItems = (page: RankPage, edit: (item: ExploreTagItem) => ExploreTagItem): RankPage => ({
  ...page,
  data: { ...page.data, items: page.data.items.map(edit) },
});

const withoutNews = (page: RankPage, tagIds: readonly number[]) =>
  editItems(page, (item) => (tagIds.includes(item.tagId) ? { ...item, newCount: 0 } : item));

const getNextPageParam = ({ data: { hasMore, lastRank } }: RankPage) =>
  hasMore ? lastRank : undefined;

const extractItems = (pages: RankPage[]) => pages.flatMap(({ data }) => data.items);

/** The tags by how many people carry them. They stay as they are until the user pulls them anew. */
export function useExploreTagRankList({ myTag, category, isFirstCalled = false }: RankFilter) {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const queryKey = createQueryKey('ExploreTagRankList', { myTag, category });

  const { items, query, handleRefetch } = useInfiniteList<RankPage, ExploreTagItem, number>({
    queryKey,
    queryFn: async (lastRank) => {
      await resetTagBadgeIfNeeded();
      const page = await apiClient.tag.getTagRankList({
        limit: PAGE_SIZE,
        lastRank,
        myTag,
        category,
        isFirstCalled,
      });
      return withoutNews(page, await getOpenedTags());
    },
    getNextPageParam,
    extractItems,
    enabled: true,
    staleTime: Infinity,
    gcTime: Infinity,
  });

  /** The user has seen the tag's news. Other lists learn of it when they are loaded next. */
  const markTagAsRead = async ({ tagId }: Pick<ExploreTagItem, 'tagId'>) => {
    await addOpenedTag(tagId);
    queryClient.setQueryData<InfiniteData<RankPage>>(
      queryKey,
      (cached) =>
        cached && { ...cached, pages: cached.pages.map((page) => withoutNews(page, [tagId])) },
    );
  };

  return {
    data: items,
    query,
    handleRefetch,
    markTagAsRead,
  };
}

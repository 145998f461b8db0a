import { useScrollToTop } from 'expo-router';
import { useRef } from 'react';
import { View, type FlatList } from 'react-native';

import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';
import { StatusView } from '@/ui/components/StatusView';
import { useStaleRefresh } from '@/ui/hooks/useStaleRefresh';

import { CommunityMainPostItem } from '../../parts/CommunityMainPostItem';
import { CommunityMainPostListSkeleton } from '../../parts/CommunityMainPostListSkeleton';
import { CommunityMainFilterBar } from '../filter/CommunityMainFilterBar';
import { useCommunityHangoutFilter } from '../filter/useCommunityHangoutFilter';
import { useCommunityMainContext } from '../main/CommunityMainProvider';
import { CommunityMainBannerSection } from './CommunityMainBannerSection';
import { FeedEmptyView } from './FeedEmptyView';
import { FeedHeader } from './FeedHeader';
import { createFeedRows, createPostRows, type CommunityFeedRow } from './feedRows';
import { useCommunityMainTabData } from './useCommunityMainTabData';
import { useScrollToPosts } from './useScrollToPosts';

const FILTER_ROW = 1;

const isPostOrBanner = (row: CommunityFeedRow) =>
  row.kind === 'post' || row.kind === 'banner-section';

const RowDivider = ({ leadingItem }: { leadingItem: CommunityFeedRow }) =>
  isPostOrBanner(leadingItem) && <Divider margin={16} />;

type CommunityMainTabContainerProps = { categoryId: number; showAdBanner?: boolean };

/** A category's feed. */
export function CommunityMainTabContainer({
  categoryId,
  showAdBanner = false,
}: CommunityMainTabContainerProps) {
  const { handlePostPress } = useCommunityMainContext();
  const hangoutFilter = useCommunityHangoutFilter(categoryId);
  const { filter } = hangoutFilter;
  const data = useCommunityMainTabData({ categoryId, enabled: true, filter });
  const { isStaleRefreshing } = useStaleRefresh({ onStale: data.handleRefetch });
  const list = useRef<FlatList<CommunityFeedRow>>(null);
  useScrollToTop(list);
  const { measureHeader, measureList, leastContentHeight, scrollToPosts, stopAwaitingPosts } =
    useScrollToPosts(list, data.isLatestLoading);

  const posts = createPostRows({
    latestPosts: data.latestPosts,
    bannerPosts: data.bannerPosts,
    showBanner: !filter.isHangoutOnly,
  });
  const rows = createFeedRows({
    posts,
    isLoading: data.isLatestLoading || isStaleRefreshing,
    isError: data.hasNoLatest,
  });

  const drawRow = (row: CommunityFeedRow) => {
    switch (row.kind) {
      case 'header':
        return (
          <FeedHeader
            data={data}
            isStaleRefreshing={isStaleRefreshing}
            showAdBanner={showAdBanner}
            onHeight={measureHeader}
          />
        );
      case 'filter':
        return (
          <CommunityMainFilterBar hangoutFilter={hangoutFilter} onScrollToFilter={scrollToPosts} />
        );
      case 'latest-skeleton':
        return <CommunityMainPostListSkeleton />;
      case 'latest-error':
        return (
          <View style={{ paddingTop: 80 }}>
            <StatusView.NetworkError
              onRetry={() => void data.handleLatestRetry().catch(() => undefined)}
            />
          </View>
        );
      case 'empty':
        return <FeedEmptyView />;
      case 'post':
        return (
          <CommunityMainPostItem post={row.post} onPress={() => handlePostPress(row.post.id)} />
        );
      case 'banner-section':
        return <CommunityMainBannerSection posts={row.posts} onPostPress={handlePostPress} />;
    }
  };

  return (
    <BasicFlatList
      ref={list}
      query={data.latestQuery}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => drawRow(item)}
      ItemSeparatorComponent={RowDivider}
      stickyHeaderIndices={[FILTER_ROW]}
      // Never seen: the header is a row too.
      emptyComponent={null}
      onRefresh={data.handleRefetch}
      onLayout={measureList}
      onUserScroll={stopAwaitingPosts}
      contentContainerStyle={{
        minHeight: leastContentHeight,
        paddingBottom: rows.at(-1)?.kind === 'empty' ? 0 : 100,
      }}
    />
  );
}

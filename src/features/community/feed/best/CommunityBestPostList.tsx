import { useTranslation } from 'react-i18next';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';
import { StatusView } from '@/ui/components/StatusView';
import { GrayFaceLesserPandaIcon } from '@/ui/icons';

import { useCommunityPostListInfiniteQuery } from '../../core';
import { CommunityMainPostItem } from '../../parts/CommunityMainPostItem';
import { CommunityMainPostListSkeleton } from '../../parts/CommunityMainPostListSkeleton';

const RowDivider = () => <Divider margin={16} />;

function NoPosts() {
  const { t } = useTranslation();
  return (
    <StatusView containerStyle={{ paddingVertical: 60 }}>
      <StatusView.Icon icon={<GrayFaceLesserPandaIcon width={100} height={100} />} />
      <StatusView.Title text={t('아직 게시글이 없어요.t')} />
    </StatusView>
  );
}

/** Who reads through the best posts has enough to choose from, so a post brings no others along. */
const openPost = ({ id, categoryId }: CommunityPostSummary) =>
  safeRouter.navigate({
    pathname: ScreenName.CommunityDetailScreen,
    params: { postId: id, categoryId, includeRecommended: 'false' },
  });

export function CommunityBestPostList({ categoryId }: { categoryId: number }) {
  const { data, query, handleRefetch } = useCommunityPostListInfiniteQuery({
    categoryId,
    type: 'best_all',
  });
  return (
    <BasicFlatList
      query={query}
      data={data}
      keyExtractor={({ id }) => `best-post-${id}`}
      renderItem={({ item }) => (
        <CommunityMainPostItem post={item} onPress={() => openPost(item)} />
      )}
      ItemSeparatorComponent={RowDivider}
      skeletonComponent={<CommunityMainPostListSkeleton />}
      emptyComponent={<NoPosts />}
      onRefresh={handleRefetch}
      showsVerticalScrollIndicator
      contentContainerStyle={{ paddingBottom: 100 }}
    />
  );
}

import { useTranslation } from 'react-i18next';

import { useCommunitySentLikesInfiniteQuery } from '@/features/community/core';
import { openCommunityProfile } from '@/features/community/core/openCommunityProfile';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { StatusView } from '@/ui/components/StatusView';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';

import { useOpenActivityPost } from '../useOpenActivityPost';
import { CommunityActivityFriendListItem } from './CommunityActivityFriendListItem';

/** The sent requests whose receivers haven't looked yet. */
export function CommunityActivitySentPendingList() {
  const { t } = useTranslation();
  const openPost = useOpenActivityPost();
  const pending = useCommunitySentLikesInfiniteQuery({ status: 'pending' });
  const { isRefreshing, handleRefresh } = useRefreshControl({ onRefetch: pending.handleRefetch });
  return (
    <BasicFlatList
      data={pending.data}
      keyExtractor={({ likeId }) => String(likeId)}
      renderItem={({ item }) => (
        <CommunityActivityFriendListItem
          item={item}
          sectionType="sent"
          onViewProfile={openCommunityProfile}
          onPressViewPost={openPost}
        />
      )}
      isLoading={pending.isLoading}
      skeletonComponent={
        <StatusView>
          <ActivitySpinner />
        </StatusView>
      }
      emptyComponent={
        <StatusView>
          <StatusView.Description
            text={t('보낸 친구 신청이 없어요\n새로운 친구들을 찾아보세요.t')}
          />
        </StatusView>
      }
      hasNextPage={pending.hasNextPage}
      isFetchingNextPage={pending.isFetchingNextPage}
      onFetchNextPage={() => void pending.handleFetchNextPage()}
      isRefreshing={isRefreshing}
      // The rows stay as they are when the server doesn't answer.
      onRefresh={() => void handleRefresh().catch(() => undefined)}
      showsVerticalScrollIndicator
    />
  );
}

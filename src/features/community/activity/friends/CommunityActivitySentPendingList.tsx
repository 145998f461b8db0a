import { useTranslation } from 'react-i18next';

import { useCommunitySentLikesInfiniteQuery } from '@/features/community/core';
import { openCommunityProfile } from '@/features/community/core/openCommunityProfile';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { StatusView } from '@/ui/components/StatusView';

import { useOpenActivityPost } from '../useOpenActivityPost';
import { CommunityActivityFriendListItem } from './CommunityActivityFriendListItem';

/** The sent requests whose receivers haven't looked yet. */
export function CommunityActivitySentPendingList() {
  const { t } = useTranslation();
  const openPost = useOpenActivityPost();
  const pending = useCommunitySentLikesInfiniteQuery({ status: 'pending' });
  return (
    <BasicFlatList
      query={pending.query}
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
      emptyComponent={
        <StatusView>
          <StatusView.Description
            text={t('보낸 친구 신청이 없어요\n새로운 친구들을 찾아보세요.t')}
          />
        </StatusView>
      }
      onRefresh={pending.handleRefetch}
      showsVerticalScrollIndicator
    />
  );
}

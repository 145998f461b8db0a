import { useScrollToTop } from 'expo-router';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet, View } from 'react-native';

import type { CommunityLikeRecord } from '@/core/api/records/community';
import { useRemoveCommunityTabBadgeOnView } from '@/features/community/core';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { QueryView } from '@/ui/components/QueryView';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { StatusView } from '@/ui/components/StatusView';
import { Text } from '@/ui/components/Text';
import { TextButton } from '@/ui/components/TextButton';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';

import { useCommunityActivityContext } from '../CommunityActivityProvider';
import { CommunityActivityFriendListItem } from './CommunityActivityFriendListItem';
import { CommunityActivitySentPendingButton } from './CommunityActivitySentPendingButton';
import {
  buildFriendSections,
  hasOwnPendingScreen,
  isEmptyPlaceholder,
  type FriendSection,
  type FriendSectionType,
} from './friendSections';
import { useFriendRequests } from './useFriendRequests';

const texts = {
  received: { title: '받은 친구 신청.t', empty: '받은 친구 신청이 없어요.t' },
  sent: { title: '보낸 친구 신청.t', empty: '보낸 친구 신청이 없어요.t' },
} as const satisfies Record<FriendSectionType, object>;

type SectionHeaderProps = { sectionType: FriendSectionType; pendingTotalCount: number };

function SectionHeader({ sectionType, pendingTotalCount }: SectionHeaderProps) {
  const { t } = useTranslation();
  const { handleOpenSentPendingScreen } = useCommunityActivityContext();
  return (
    <>
      <Text size={22} lineHeight={30} weight="semibold" role="heading" style={styles.title}>
        {t(texts[sectionType].title)}
      </Text>
      {sectionType === 'sent' && hasOwnPendingScreen(pendingTotalCount) && (
        <CommunityActivitySentPendingButton
          pendingTotalCount={pendingTotalCount}
          onPress={handleOpenSentPendingScreen}
        />
      )}
    </>
  );
}

type RequestListProps = {
  list: ReturnType<typeof useFriendRequests>[FriendSectionType];
};

/** Said only once the server has: a list that has failed may have rows. */
function EmptySection({
  list: { query },
  sectionType,
}: RequestListProps & { sectionType: FriendSectionType }) {
  const { t } = useTranslation();
  if (query.isPending || query.isLoadingError) return null;
  return (
    <StatusView variant="inline" containerStyle={styles.empty}>
      <StatusView.Description text={t(texts[sectionType].empty)} />
    </StatusView>
  );
}

function SectionFooter({ list }: RequestListProps) {
  const { t } = useTranslation();
  if (!list.hasNextPage) return null;
  return (
    <View style={styles.footer}>
      {list.isFetchingNextPage && <ActivitySpinner />}
      <TextButton size="small" onPress={() => void list.handleFetchNextPage()}>
        {t('더보기.t')}
      </TextButton>
    </View>
  );
}

function FriendRow({
  item,
  sectionType,
}: {
  item: CommunityLikeRecord;
  sectionType: FriendSectionType;
}) {
  const activity = useCommunityActivityContext();
  return (
    <CommunityActivityFriendListItem
      item={item}
      sectionType={sectionType}
      onOpenProfile={
        sectionType === 'received' ? activity.handleOpenProfileBottomSheetForLike : undefined
      }
      onViewProfile={activity.handleViewProfile}
      onPressViewPost={activity.handleViewLikePost}
    />
  );
}

/** Who asked the user to be friends, and whom the user asked. */
export function CommunityActivityFriendList() {
  const requests = useFriendRequests();
  useRemoveCommunityTabBadgeOnView('likeCount', requests.received.isFetching);
  return (
    <QueryView query={requests.query}>{() => <FriendSections requests={requests} />}</QueryView>
  );
}

function FriendSections({ requests }: { requests: ReturnType<typeof useFriendRequests> }) {
  const { t } = useTranslation();
  const { received, sent, pendingTotalCount } = requests;
  const { isRefreshing, handleRefresh } = useRefreshControl({ onRefetch: requests.refetch });
  const list = useRef<SectionList<CommunityLikeRecord, FriendSection>>(null);
  useScrollToTop(
    useRef({
      scrollToTop: () => list.current?.getScrollResponder()?.scrollTo({ y: 0 }),
    }),
  );

  const sections = buildFriendSections({
    received: received.data,
    sent: sent.data,
    pendingTotalCount,
  });
  if (sections.length === 0) {
    return (
      <StatusView>
        <StatusView.Description text={t('아직 친구 신청이 없어요\n새로운 친구를 찾아보세요!.t')} />
      </StatusView>
    );
  }
  return (
    <SectionList
      ref={list}
      sections={sections}
      keyExtractor={({ likeId }) => String(likeId)}
      renderItem={({ item, section: { sectionType } }) =>
        isEmptyPlaceholder(item) ? (
          <EmptySection list={requests[sectionType]} sectionType={sectionType} />
        ) : (
          <FriendRow item={item} sectionType={sectionType} />
        )
      }
      renderSectionHeader={({ section }) => (
        <SectionHeader sectionType={section.sectionType} pendingTotalCount={pendingTotalCount} />
      )}
      renderSectionFooter={({ section }) => <SectionFooter list={requests[section.sectionType]} />}
      ListFooterComponent={<NextPageFooter query={requests.query} />}
      stickySectionHeadersEnabled={false}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          // The rows stay as they are when the server doesn't answer.
          onRefresh={() => void handleRefresh().catch(() => undefined)}
        />
      }
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  title: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
  footer: { alignItems: 'center', gap: 4, paddingVertical: 8 },
  empty: { height: 120 },
});

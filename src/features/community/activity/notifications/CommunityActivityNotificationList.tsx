import { useFocusEffect, useScrollToTop } from 'expo-router';
import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityActivityRecord } from '@/core/api/records/community';
import { reportBugsnag } from '@/core/crash';
import {
  useCommunityActivityInfiniteQuery,
  useRemoveCommunityTabBadgeOnView,
} from '@/features/community/core';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';
import { StatusView } from '@/ui/components/StatusView';
import { Text } from '@/ui/components/Text';

import { useCommunityActivityContext } from '../CommunityActivityProvider';
import { CommunityActivityNotificationBanner } from './CommunityActivityNotificationBanner';
import { CommunityActivityNotificationItem } from './CommunityActivityNotificationItem';

/** Loads anew whenever the user comes back to the list; the first time it loads by itself. */
function useReloadOnReturn(reload: () => Promise<unknown>) {
  const wasSeen = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasSeen.current) reload().catch(() => undefined);
      wasSeen.current = true;
    }, [reload]),
  );
}

export function CommunityActivityNotificationList() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const activity = useCommunityActivityContext();
  const notifications = useCommunityActivityInfiniteQuery();
  const { handleRefetch } = notifications;
  const list = useRef<FlatList<CommunityActivityRecord>>(null);
  useScrollToTop(list);
  useReloadOnReturn(handleRefetch);
  useRemoveCommunityTabBadgeOnView('notificationCount', notifications.isFetching);

  const viewProfile = ({ type, metadata }: CommunityActivityRecord) => {
    const { actorProfileId, actorNickname = '', actorProfileImage } = metadata;
    if (actorProfileId) {
      activity.handleViewProfile(Number(actorProfileId), actorNickname, actorProfileImage);
    } else {
      const values = { type, metadata };
      reportBugsnag(new Error('[Community] profileId가 없습니다.'), { values });
    }
  };

  return (
    <View style={styles.fill}>
      <CommunityActivityNotificationBanner />
      <BasicFlatList
        ref={list}
        query={notifications.query}
        data={notifications.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CommunityActivityNotificationItem
            item={item}
            categoryDisplayName={activity.getCategoryDisplayName(Number(item.metadata.categoryId))}
            onPressItem={activity.handleNotificationPress}
            onOpenProfileItem={activity.handleOpenProfileBottomSheet}
            onViewProfileItem={viewProfile}
            onOpenConversationItem={activity.handleOpenConversation}
          />
        )}
        ItemSeparatorComponent={Divider}
        emptyComponent={
          <StatusView>
            <StatusView.Description text={t('새로운 알림이 오면 여기에 표시됩니다.t')} />
          </StatusView>
        }
        onRefresh={handleRefetch}
      />
      <Text
        size={13}
        lineHeight={18}
        color="black-op-40"
        align="center"
        style={{ paddingTop: 12, paddingBottom: bottom + 12 }}
      >
        {t('익명 커뮤니티 알림은 최대 7일간 보관돼요.t')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

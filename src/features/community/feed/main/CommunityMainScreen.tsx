import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useSession } from '@/core/session';
import { MaterialTopTabs, type MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { FailedQueryView } from '@/ui/components/QueryView';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityBadgeQuery } from '../../core';
import { CommunityMainTopTabBar } from '../../parts/CommunityMainTopTabBar';
import { CommunityMainFloatingButton } from './CommunityMainFloatingButton';
import { useCommunityMainContext } from './CommunityMainProvider';
import { CommunityMainTopHeader } from './CommunityMainTopHeader';

function CategoryTabBar(props: MaterialTopTabBarProps) {
  const { tabAccessMap, handleOpenLockedBottomSheet } = useCommunityMainContext();
  return (
    <CommunityMainTopTabBar
      {...props}
      tabAccessMap={tabAccessMap}
      onLockedPress={handleOpenLockedBottomSheet}
    />
  );
}

const renderTabBar = (props: MaterialTopTabBarProps) => <CategoryTabBar {...props} />;

/** The community's front: a feed for each category. */
export function CommunityMainScreen() {
  const { gender = 'M' } = useSession();
  const main = useCommunityMainContext();
  const { data: badgeCount } = useCommunityBadgeQuery({
    select: ({ likeCount, notificationCount }) => likeCount + notificationCount,
  });
  const hasBeenFocused = useIsFocused({ once: true });

  useEffect(() => {
    if (hasBeenFocused) userEvent.log('enter_community_page', {}, [UserEventTarget.AMPLITUDE]);
  }, [hasBeenFocused]);

  return (
    <View style={styles.screen}>
      <CommunityMainTopHeader
        gender={gender}
        notiBadgeCount={badgeCount}
        onPressNoti={main.handleOpenActivityScreen}
        onPressProfile={main.handleOpenMyPageScreen}
      />
      {main.metadataQuery.isLoadingError ? (
        <FailedQueryView query={main.metadataQuery} />
      ) : (
        <MaterialTopTabs tabBar={renderTabBar} screenOptions={{ swipeEnabled: false }}>
          {main.tabs.map(({ name, label, categoryId }) => (
            <MaterialTopTabs.Screen
              key={name}
              name={name}
              options={{ tabBarLabel: label }}
              initialParams={{ categoryId }}
            />
          ))}
        </MaterialTopTabs>
      )}
      <CommunityMainFloatingButton onSelect={main.handleOpenCreateScreen} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: MirvoColor.White } });

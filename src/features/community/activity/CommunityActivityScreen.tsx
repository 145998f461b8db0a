import { useTranslation } from 'react-i18next';

import { useCommunityBadgeQuery } from '@/features/community/core';
import { MaterialTopTabs, type MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { Stack } from '@/ui/components/Stack';
import { EvenTopTabBar } from '@/ui/components/top-tabs/EvenTopTabBar';

import {
  CommunityActivityProvider,
  useCommunityActivityContext,
} from './CommunityActivityProvider';

const look = { size: 22, lineHeight: 30, weight: 'semibold' } as const;

/** The dots change while the tabs stand, so the bar asks for the counts itself. */
function ActivityTabBar(props: MaterialTopTabBarProps) {
  const { data: badge } = useCommunityBadgeQuery();
  const { notificationCount = 0, likeCount = 0 } = badge ?? {};
  return (
    <EvenTopTabBar
      {...props}
      height={52}
      look={look}
      badges={{ notification: notificationCount > 0, friend: likeCount > 0 }}
    />
  );
}

const renderTabBar = (props: MaterialTopTabBarProps) => <ActivityTabBar {...props} />;

function CommunityActivityScreen() {
  const { t } = useTranslation();
  const { handleBack } = useCommunityActivityContext();
  return (
    <Stack.View onPressBack={handleBack}>
      <MaterialTopTabs tabBar={renderTabBar} screenOptions={{ swipeEnabled: false }}>
        <MaterialTopTabs.Screen name="notification" options={{ tabBarLabel: t('알림.t') }} />
        <MaterialTopTabs.Screen name="friend" options={{ tabBarLabel: t('친구 신청.t') }} />
      </MaterialTopTabs>
    </Stack.View>
  );
}

/** What others have done towards the user. */
export const CommunityActivityScreenWithProvider = () => (
  <CommunityActivityProvider>
    <CommunityActivityScreen />
  </CommunityActivityProvider>
);

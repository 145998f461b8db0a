import { useTranslation } from 'react-i18next';

import { MaterialTopTabs, type MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';

import { StationTopTabBar } from './StationTopTabBar';

const renderTabBar = (props: MaterialTopTabBarProps) => <StationTopTabBar {...props} />;

/** The station: what came from others, and what the user has sent. */
export function StationTopTabNavigation() {
  const { t } = useTranslation();
  return (
    <MaterialTopTabs tabBar={renderTabBar}>
      <MaterialTopTabs.Screen name="received" options={{ tabBarLabel: t('받은 신청.t') }} />
      <MaterialTopTabs.Screen name="sent" options={{ tabBarLabel: t('보낸 관심.t') }} />
    </MaterialTopTabs>
  );
}

import { useWindowDimensions } from 'react-native';

import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { getTabLabel, openTab } from '@/ui/components/top-tabs/tabRoutes';
import { TopTabFrame } from '@/ui/components/top-tabs/TopTabFrame';
import { TopTabItem, type TopTabItemProps } from '@/ui/components/top-tabs/TopTabItem';

const look = { size: 16, lineHeight: 22, weight: 'bold' } as const;

const CommunityMyPageTopTabBarItem = (tab: Omit<TopTabItemProps, 'look'>) => (
  <TopTabItem {...tab} look={look} />
);

export function CommunityMyPageTopTabBar({
  state,
  descriptors,
  navigation,
  position,
}: MaterialTopTabBarProps) {
  const tabWidth = useWindowDimensions().width / state.routes.length;
  return (
    <TopTabFrame position={position} height={48} tabWidth={tabWidth}>
      {state.routes.map((route, index) => (
        <CommunityMyPageTopTabBarItem
          key={route.key}
          index={index}
          label={getTabLabel(descriptors, route)}
          isFocused={index === state.index}
          position={position}
          style={{ width: tabWidth }}
          onPress={() => openTab(navigation, route)}
        />
      ))}
    </TopTabFrame>
  );
}

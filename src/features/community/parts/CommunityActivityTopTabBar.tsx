import { StyleSheet, useWindowDimensions } from 'react-native';

import { DotBadge } from '@/ui/components/DotBadge';
import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { getTabLabel, openTab } from '@/ui/components/top-tabs/tabRoutes';
import { TopTabFrame } from '@/ui/components/top-tabs/TopTabFrame';
import { TopTabItem, type TopTabItemProps } from '@/ui/components/top-tabs/TopTabItem';

type CommunityActivityTopTabBarProps = MaterialTopTabBarProps & {
  /** By route name: whether there is something new. */
  badge?: Record<string, boolean>;
};

const look = { size: 22, lineHeight: 30, weight: 'semibold' } as const;

type ItemProps = Omit<TopTabItemProps, 'look'> & { hasBadge: boolean };

const CommunityActivityTopTabBarItem = ({ hasBadge, ...tab }: ItemProps) => (
  <TopTabItem {...tab} look={look}>
    {hasBadge && <DotBadge style={styles.dot} />}
  </TopTabItem>
);

export function CommunityActivityTopTabBar({
  state,
  descriptors,
  navigation,
  position,
  badge = {},
}: CommunityActivityTopTabBarProps) {
  const tabWidth = useWindowDimensions().width / state.routes.length;
  return (
    <TopTabFrame position={position} height={52} tabWidth={tabWidth}>
      {state.routes.map((route, index) => (
        <CommunityActivityTopTabBarItem
          key={route.key}
          index={index}
          label={getTabLabel(descriptors, route)}
          isFocused={index === state.index}
          position={position}
          style={{ width: tabWidth }}
          hasBadge={badge[route.name] === true}
          onPress={() => openTab(navigation, route)}
        />
      ))}
    </TopTabFrame>
  );
}

const styles = StyleSheet.create({ dot: { position: 'absolute', top: 2, right: -10 } });

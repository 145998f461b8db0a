import { StyleSheet } from 'react-native';

import { useCountry } from '@/core/market';
import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { getTabLabel, openTab } from '@/ui/components/top-tabs/tabRoutes';
import { TopTabFrame } from '@/ui/components/top-tabs/TopTabFrame';
import { TopTabItem, type TopTabItemProps } from '@/ui/components/top-tabs/TopTabItem';
import { ProfileLockIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

type CommunityMainTopTabBarProps = MaterialTopTabBarProps & {
  /** By route name: whether the category is open to the user. */
  tabAccessMap: Record<string, boolean>;
  onLockedPress?: (name: string) => void;
};

const look = { size: 18, lineHeight: 24, weight: 'bold' } as const;

type ItemProps = Omit<TopTabItemProps, 'look' | 'style'> & { width: number; isLocked: boolean };

const CommunityMainTopTabBarItem = ({ width, isLocked, ...tab }: ItemProps) => (
  <TopTabItem {...tab} look={look} style={{ width }}>
    {isLocked && (
      <ProfileLockIcon width={12} height={12} color={MirvoColor.BlackOp20} style={styles.lock} />
    )}
  </TopTabItem>
);

export function CommunityMainTopTabBar({
  state,
  descriptors,
  navigation,
  position,
  tabAccessMap,
  onLockedPress,
}: CommunityMainTopTabBarProps) {
  const { selectByCountry } = useCountry();
  const { tabWidth, indicatorWidth } = selectByCountry({
    KR: { tabWidth: 67, indicatorWidth: 47 },
    JP: { tabWidth: 92, indicatorWidth: 62 },
  });
  return (
    <TopTabFrame
      position={position}
      height={48}
      tabWidth={tabWidth}
      indicatorWidth={indicatorWidth}
      sideInset={4}
    >
      {state.routes.map((route, index) => {
        const isOpen = tabAccessMap[route.name] === true;
        return (
          <CommunityMainTopTabBarItem
            key={route.key}
            index={index}
            label={getTabLabel(descriptors, route)}
            isFocused={index === state.index}
            position={position}
            width={tabWidth}
            isLocked={!isOpen}
            onPress={() => (isOpen ? openTab(navigation, route) : onLockedPress?.(route.name))}
          />
        );
      })}
    </TopTabFrame>
  );
}

const styles = StyleSheet.create({ lock: { position: 'absolute', top: 6, right: -13 } });

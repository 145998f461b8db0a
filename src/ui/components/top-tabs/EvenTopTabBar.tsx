import { StyleSheet, useWindowDimensions } from 'react-native';

import { DotBadge } from '../DotBadge';
import type { MaterialTopTabBarProps } from '../MaterialTopTabs';
import { getTabLabel, openTab } from './tabRoutes';
import { TopTabFrame, type TopTabFrameProps } from './TopTabFrame';
import { TopTabItem, type TopTabItemProps } from './TopTabItem';

type EvenTopTabBarProps = MaterialTopTabBarProps &
  Pick<TopTabFrameProps, 'height' | 'topInset' | 'track'> &
  Pick<TopTabItemProps, 'look' | 'restColor'> & {
    /** By route name: whether there is something new. */
    badges?: Record<string, boolean>;
  };

/** Tabs that share the width of the screen. */
export function EvenTopTabBar({
  state,
  descriptors,
  navigation,
  position,
  look,
  restColor,
  badges,
  ...frame
}: EvenTopTabBarProps) {
  const tabWidth = useWindowDimensions().width / state.routes.length;
  return (
    <TopTabFrame {...frame} position={position} tabWidth={tabWidth}>
      {state.routes.map((route, index) => (
        <TopTabItem
          key={route.key}
          index={index}
          label={getTabLabel(descriptors, route)}
          isFocused={index === state.index}
          position={position}
          look={look}
          restColor={restColor}
          style={{ width: tabWidth }}
          onPress={() => openTab(navigation, route)}
        >
          {badges?.[route.name] && <DotBadge style={styles.dot} />}
        </TopTabItem>
      ))}
    </TopTabFrame>
  );
}

const styles = StyleSheet.create({ dot: { position: 'absolute', top: 2, right: -10 } });

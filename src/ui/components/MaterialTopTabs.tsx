import {
  TopTabs,
  type MaterialTopTabNavigationEventMap,
  type MaterialTopTabNavigationOptions,
} from 'expo-router/js-top-tabs';
import type {
  NavigationHelpers,
  ParamListBase,
  TabNavigationState,
} from 'expo-router/react-navigation';
import type { ReactNode } from 'react';
import type { Animated } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** What a row of titles is drawn from. The router's own type for it lets everything through. */
export type MaterialTopTabBarProps = {
  state: TabNavigationState<ParamListBase>;
  descriptors: Record<string, { options: MaterialTopTabNavigationOptions }>;
  navigation: NavigationHelpers<ParamListBase, MaterialTopTabNavigationEventMap>;
  /** The shown page's place among the tabs, with fractions while it moves. */
  position: Animated.AnimatedInterpolation<number>;
};

type MaterialTopTabsProps = {
  tabBar: (props: MaterialTopTabBarProps) => ReactNode;
  screenOptions?: MaterialTopTabNavigationOptions;
  children: ReactNode;
};

const TabsOfRoutes = ({ screenOptions, ...props }: MaterialTopTabsProps) => (
  <TopTabs
    {...props}
    screenOptions={{
      ...screenOptions,
      sceneStyle: [{ backgroundColor: MirvoColor.White }, screenOptions?.sceneStyle],
    }}
  />
);

/** The layout of a route folder whose screens lie side by side. Declare every screen, in order. */
export const MaterialTopTabs = Object.assign(TabsOfRoutes, {
  Screen: TopTabs.Screen,
  Protected: TopTabs.Protected,
});

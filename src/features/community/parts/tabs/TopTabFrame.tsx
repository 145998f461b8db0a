import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { MirvoColor } from '@/ui/tokens/colors';

export type TabRoute = MaterialTopTabBarProps['state']['routes'][number];

/** What a tab is called; only texts can be shown. */
export function getTabLabel(
  descriptors: MaterialTopTabBarProps['descriptors'],
  { key, name }: TabRoute,
): string {
  const { tabBarLabel, title } = descriptors[key]?.options ?? {};
  const label = tabBarLabel ?? title ?? name;
  return typeof label === 'string' ? label : '';
}

/** Lists scroll to their top when the tab that shows them is pressed once more. */
export function openTab(navigation: MaterialTopTabBarProps['navigation'], { key, name }: TabRoute) {
  navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  navigation.navigate(name);
}

type TopTabFrameProps = Pick<MaterialTopTabBarProps, 'position'> & {
  height: number;
  tabWidth: number;
  indicatorWidth?: number;
  /** Free at both sides of the bar. */
  sideInset?: number;
  children: ReactNode;
};

/** The tabs, and the bar that slides under the shown one. */
export const TopTabFrame = ({
  position,
  height,
  tabWidth,
  indicatorWidth = tabWidth,
  sideInset = 0,
  children,
}: TopTabFrameProps) => (
  <View style={[styles.bar, { height }]}>
    <View role="tablist" style={[styles.tabs, { paddingHorizontal: sideInset }]}>
      {children}
    </View>
    <View style={styles.hairline} />
    <Animated.View
      style={[
        styles.indicator,
        {
          width: indicatorWidth,
          left: (tabWidth - indicatorWidth) / 2 + sideInset,
          transform: [{ translateX: Animated.multiply(position, tabWidth) }],
        },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: MirvoColor.White },
  tabs: { flex: 1, flexDirection: 'row' },
  hairline: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: StyleSheet.hairlineWidth,
    backgroundColor: MirvoColor.BlackOp20,
  },
  indicator: { position: 'absolute', bottom: 0, height: 2, backgroundColor: MirvoColor.Black },
});

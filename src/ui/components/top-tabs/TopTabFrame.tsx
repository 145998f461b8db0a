import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import type { MaterialTopTabBarProps } from '../MaterialTopTabs';

export type TopTabFrameProps = Pick<MaterialTopTabBarProps, 'position'> & {
  height: number;
  /** Free above the tabs, for a bar at the screen's edge. */
  topInset?: number;
  tabWidth: number;
  indicatorWidth?: number;
  /** Free at both sides of the bar. */
  sideInset?: number;
  /** The line that the indicator slides on. */
  track?: { height: number; backgroundColor: string };
  children: ReactNode;
};

const hairline = { height: StyleSheet.hairlineWidth, backgroundColor: MirvoColor.BlackOp20 };

/** The tabs, and the bar that slides under the shown one. */
export const TopTabFrame = ({
  position,
  height,
  topInset = 0,
  tabWidth,
  indicatorWidth = tabWidth,
  sideInset = 0,
  track = hairline,
  children,
}: TopTabFrameProps) => (
  <View style={[styles.bar, { height: height + topInset, paddingTop: topInset }]}>
    <View role="tablist" style={[styles.tabs, { paddingHorizontal: sideInset }]}>
      {children}
    </View>
    <View style={[styles.track, track]} />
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
  track: { position: 'absolute', bottom: 0, width: '100%' },
  indicator: { position: 'absolute', bottom: 0, height: 2, backgroundColor: MirvoColor.Black },
});

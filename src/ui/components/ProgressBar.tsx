import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { animate } from '@/platform/motion';
import { onSeenLayout } from '@/platform/seenLayout';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
import { MirvoColor } from '@/ui/tokens/colors';

type ProgressBarProps = {
  /** From 0, nothing done, to 1. */
  value: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
};

export function ProgressBar({ value, wrapperStyle, barStyle }: ProgressBarProps) {
  const { width } = useWindowDimensions();
  const [trackWidth, setTrackWidth] = useState(0);
  const progress = useAnimatedValue(value);

  useEffect(() => {
    animate(progress, value, { duration: 100, easing: Easing.linear });
  }, [progress, value]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-trackWidth, 0],
  });

  return (
    <View
      role="progressbar"
      aria-valuenow={Math.round(value * 100)}
      style={[styles.track, { width: Math.floor(width / 3) }, wrapperStyle]}
      onLayout={onSeenLayout((layout) => setTrackWidth(layout.width))}
    >
      <Animated.View style={[styles.bar, barStyle, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: 20,
    padding: 4,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: MirvoColor.White,
  },
  bar: { flex: 1, borderRadius: 20, backgroundColor: '#C0A9FF' },
});

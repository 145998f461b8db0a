import { useEffect } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MirvoColor } from '@/ui/tokens/colors';

type ProgressFillProps = {
  /** From 0 to 1, of the width that its parent has. */
  value: number;
  style?: StyleProp<ViewStyle>;
};

/** How far a series of pages has come: a thin line that starts empty and grows with each of them. */
export function ProgressFill({ value, style }: ProgressFillProps) {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(value, { duration: 200 }));
  }, [progress, value]);

  const width = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return <Animated.View style={[styles.fill, style, width]} />;
}

const styles = StyleSheet.create({
  fill: { height: 4, backgroundColor: MirvoColor.MirvoPurple },
});

import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MirvoColor } from '@/ui/tokens/colors';

/** How far the wizard has come, from 0 to 1. */
export function ProfileStepProgressBar({ value }: { value: number }) {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(value, { duration: 200 }));
  }, [progress, value]);

  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return (
    <View role="progressbar" aria-valuenow={Math.round(value * 100)} style={styles.track}>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 4, backgroundColor: MirvoColor.BlackOp10 },
  fill: { height: '100%', backgroundColor: MirvoColor.MirvoPurple },
});

import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MirvoColor } from '@/ui/tokens/colors';

export function MbtiTestProgressBar({ current, total }: { current: number; total: number }) {
  const progress = useSharedValue(0);

  useEffect(() => {
    if (total !== 0) progress.set(withTiming(current / total, { duration: 200 }));
  }, [progress, current, total]);

  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuenow={current}
      aria-valuemax={total}
      style={styles.strip}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 32, justifyContent: 'center', paddingHorizontal: 16 },
  track: { height: 4, borderRadius: 3, backgroundColor: MirvoColor.Gray200 },
  fill: { height: 4, borderRadius: 3, backgroundColor: MirvoColor.MirvoPurple },
});

import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoColor } from '@/ui/tokens/colors';

const DURATION = 200;

type QnaTestProgressBarProps = {
  /** From 0 to 1. */
  toValue: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export function QnaTestProgressBar({ toValue, containerStyle }: QnaTestProgressBarProps) {
  const { bottom } = useSafeAreaInsets();
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(toValue, { duration: DURATION }));
  }, [progress, toValue]);

  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));

  return (
    <View
      role="progressbar"
      aria-valuenow={Math.round(toValue * 100)}
      style={[{ paddingBottom: bottom }, containerStyle]}
    >
      <Animated.View style={[styles.bar, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 4, backgroundColor: MirvoColor.MirvoPurple },
});

import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

const HEIGHT = 2;
/** From here on the bar fades: the page is as good as there. */
const FADE_START = 0.99;

/** How much of a page has been loaded, from 0 to 1, along the lower edge of the header. */
export function PageProgressBar({ progress }: { progress: SharedValue<number> }) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  const shown = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [FADE_START, 1], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateX: progress.get() * width }],
  }));

  return (
    <View style={[styles.track, { top: Size.Navigation.HeaderHeight + top }]}>
      <Animated.View style={[styles.bar, { width, left: -width }, shown]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT,
    overflow: 'hidden',
    zIndex: 1,
    elevation: 1,
    pointerEvents: 'none',
  },
  bar: { position: 'absolute', height: HEIGHT, backgroundColor: MirvoColor.MirvoPurple },
});

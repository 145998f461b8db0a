import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import dotLoading from '@/assets/animations/dot-loading.json';
import pinLoading from '@/assets/animations/pin-loading.json';
import { Animation } from '@/platform/animation';

import { NEARBY } from '../measures';

const { width, height, animationDuration } = NEARBY.pin;
const DOTS = 48;

type NearbyPinLoadingAnimationProps = { isLoading: boolean; topOffset: number };

/** Takes the pin's place while the map gets to know the cell under it. */
export function NearbyPinLoadingAnimation({
  isLoading,
  topOffset,
}: NearbyPinLoadingAnimationProps) {
  const [isFading, setIsFading] = useState(false);
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (!isLoading) return undefined;
    opacity.set(1);
    return () => {
      setIsFading(true);
      opacity.set(
        withTiming(
          0,
          { duration: animationDuration.fadeInOut, easing: Easing.out(Easing.exp) },
          () => scheduleOnRN(setIsFading, false),
        ),
      );
    };
  }, [isLoading, opacity]);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (!isLoading && !isFading) return null;
  return (
    <Animated.View aria-hidden style={[styles.box, { top: topOffset - height - 23 }, fade]}>
      <Animation source={pinLoading} style={styles.pin} />
      <Animation source={dotLoading} style={styles.dots} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
  pin: { width, height: height + 26 },
  dots: { position: 'absolute', bottom: 34, width: DOTS, height: DOTS },
});

import { useImperativeHandle, type PropsWithChildren, type Ref } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { coveredSceneStyle } from '@/platform/covered-scene';
import { MirvoColor } from '@/ui/tokens/colors';

import { SLIDE_ANIMATION_DURATION } from './ratingFrame';

export type SlideHandle = {
  moveCard: (move: { direction: 'left' | 'right'; callbackEndAnimation?: () => void }) => void;
  resetPosition: () => void;
  fadeOverlay: (toValue: number, duration?: number) => void;
};

type SlideRatingCardContainerProps = PropsWithChildren<{
  isAnimating: boolean;
  ref?: Ref<SlideHandle>;
}>;

const SLIDE_DELAY = 100;
const easing = Easing.out(Easing.ease);
const { width } = Dimensions.get('window');

/**
 * Carries the copy of a rated card off the screen while the next card is already there below it. Between
 * two ratings the copy waits behind the deck, drawn and ready.
 */
export function SlideRatingCardContainer({
  isAnimating,
  children,
  ref,
}: SlideRatingCardContainerProps) {
  const offset = useSharedValue(0);
  const dimming = useSharedValue(0);

  useImperativeHandle(ref, () => ({
    moveCard: ({ direction, callbackEndAnimation }) => {
      const tellEnd = () => callbackEndAnimation?.();
      dimming.set(1);
      offset.set(0);
      offset.set(
        withDelay(
          SLIDE_DELAY,
          withTiming(
            direction === 'left' ? -width : width,
            { duration: SLIDE_ANIMATION_DURATION, easing },
            () => scheduleOnRN(tellEnd),
          ),
        ),
      );
    },
    resetPosition: () => offset.set(0),
    fadeOverlay: (toValue, duration = 0) => {
      if (toValue > 0) dimming.set(0);
      dimming.set(duration > 0 ? withTiming(toValue, { duration, easing }) : toValue);
    },
  }));

  const movement = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const shade = useAnimatedStyle(() => ({ opacity: dimming.get() }));

  return (
    <View
      aria-hidden
      style={[styles.layer, isAnimating ? styles.inFront : [styles.behind, coveredSceneStyle]]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, movement]}>
        {children}
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  inFront: { zIndex: 2 },
  behind: { zIndex: 0 },
  shade: { backgroundColor: MirvoColor.BlackOp40 },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** The part of the window's width after which letting go counts. */
const ENOUGH = 0.3;
/** How far a released card runs on, in seconds of its speed. */
const RUN_ON = 0.12;
/** A scrolling finger is never quite straight. */
const SLACK = 20;
/** In degrees, when the card is a whole window away. */
const TILT = 4;
/** Keeps the raised corner inside the card's row. */
const SINKING = 0.035;
const MARK = 72;
const spring = { duration: 400, dampingRatio: 0.8 };

type SwipeableCardProps = PropsWithChildren<{
  /** The card stays where it was let go: its owner takes it away from there. */
  onSwipeLeft: () => void;
  /** The card goes back to its place first. */
  onSwipeRight: () => void;
  /** Told when the finger begins to move the card, and when it lets go. */
  onMove: (isMoving: boolean) => void;
}>;

/** A card that follows the finger sideways and shows what letting go would do. */
export function SwipeableCard({ onSwipeLeft, onSwipeRight, onMove, children }: SwipeableCardProps) {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  const enough = width * ENOUGH;

  const swipe = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-SLACK, SLACK])
    .failOffsetY([-SLACK / 2, SLACK / 2])
    .onStart(({ translationX }) => {
      start.set(translationX - offset.get());
      scheduleOnRN(onMove, true);
    })
    .onUpdate(({ translationX }) => offset.set(translationX - start.get()))
    .onEnd(({ velocityX }) => {
      const reach = offset.get() + velocityX * RUN_ON;
      // A card that is thrown back towards its place isn't meant to leave.
      const isMeant = Math.abs(reach) > enough && reach * offset.get() > 0;
      if (isMeant && reach < 0) {
        scheduleOnRN(onSwipeLeft);
        return;
      }
      offset.set(withSpring(0, spring));
      if (isMeant) scheduleOnRN(onSwipeRight);
    })
    .onFinalize((_event, hasEnded) => {
      if (!hasEnded && offset.get() !== 0) offset.set(withSpring(0, spring));
      scheduleOnRN(onMove, false);
    });

  const movement = useAnimatedStyle(() => ({
    transform: [
      { translateX: offset.get() },
      { translateY: Math.abs(offset.get()) * SINKING },
      { rotate: `${interpolate(offset.get(), [-width, width], [-TILT, TILT])}deg` },
    ],
  }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <Animated.View style={movement}>
        {children}
        <Mark icon="Pass" offset={offset} enough={-enough} />
        <Mark icon="AddFriend" offset={offset} enough={enough} />
      </Animated.View>
    </GestureDetector>
  );
}

type MarkProps = { icon: 'Pass' | 'AddFriend'; offset: SharedValue<number>; enough: number };

function Mark({ icon, offset, enough }: MarkProps) {
  const style = useAnimatedStyle(() => {
    const progress = Math.min(1, Math.max(0, offset.get() / enough));
    return { opacity: progress, transform: [{ scale: 0.6 + 0.4 * progress }] };
  });
  return (
    <View style={styles.marks} aria-hidden>
      <Animated.View style={[styles.mark, icon === 'AddFriend' && styles.like, style]}>
        <Icon name={icon} size={MARK / 2} color={MirvoColor.White} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  marks: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK / 2,
    backgroundColor: MirvoColor.BlackOp40,
  },
  like: { backgroundColor: MirvoColor.MirvoPurple },
});

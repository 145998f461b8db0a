import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

const SIZE = 120;
const MASCOT_SIZE = 48;
/** Longer than the circle, so that there is one dash only. */
const GAP = 200;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The arc grows out of a point, then runs on until it has left the circle's end. */
function getDash(progress: number) {
  'worklet';
  return progress < 0.5
    ? { strokeDasharray: [1 + 176 * progress, GAP], strokeDashoffset: -70 * progress }
    : { strokeDasharray: [89, GAP], strokeDashoffset: -35 - 178 * (progress - 0.5) };
}

export function MbtiSpinner() {
  const turn = useSharedValue(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    turn.set(withRepeat(withTiming(360, { duration: 2000, easing: Easing.linear }), -1));
    progress.set(
      withRepeat(withTiming(1, { duration: 800, easing: Easing.inOut(Easing.ease) }), -1),
    );
  }, [turn, progress]);

  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const dash = useAnimatedProps(() => getDash(progress.get()));

  return (
    <View style={styles.box}>
      <Animated.View style={[StyleSheet.absoluteFill, turning]}>
        <Svg aria-hidden width={SIZE} height={SIZE} viewBox="25 25 50 50">
          <AnimatedCircle
            cx={50}
            cy={50}
            r={20}
            fill="none"
            stroke={MirvoColor.MirvoPurple}
            strokeWidth={3}
            strokeLinecap="round"
            {...getDash(0)}
            animatedProps={dash}
          />
        </Svg>
      </Animated.View>
      <Illustration type="MbtiLoadingLesserPanda" width={MASCOT_SIZE} height={MASCOT_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});

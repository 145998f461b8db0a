import { AccessibilityInfo, Animated } from 'react-native';

type AnimateConfig = Pick<Animated.TimingAnimationConfig, 'duration' | 'delay' | 'easing'> & {
  /** Not called when another animation of the same value takes over. */
  onEnd?: () => void;
};

/** Whoever has switched animations off sees each one's end at once. */
let isMotionReduced = false;
const noteMotion = (isReduced: boolean) => {
  isMotionReduced = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(noteMotion, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', noteMotion);

export const createAnimate =
  (useNativeDriver: boolean) =>
  (value: Animated.Value, toValue: number, { onEnd, duration, ...config }: AnimateConfig): void =>
    Animated.timing(value, {
      toValue,
      useNativeDriver,
      duration: isMotionReduced ? 0 : duration,
      ...config,
    }).start(({ finished }) => {
      if (finished) onEnd?.();
    });

import { Animated } from 'react-native';

type AnimateConfig = Pick<Animated.TimingAnimationConfig, 'duration' | 'delay' | 'easing'> & {
  /** Not called when another animation of the same value takes over. */
  onEnd?: () => void;
};

type Animate = (value: Animated.Value, toValue: number, config: AnimateConfig) => void;

export const createAnimate =
  (useNativeDriver: boolean): Animate =>
  (value, toValue, { onEnd, ...config }) =>
    Animated.timing(value, { toValue, useNativeDriver, ...config }).start(({ finished }) => {
      if (finished) onEnd?.();
    });

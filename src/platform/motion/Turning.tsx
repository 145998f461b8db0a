import Animated, { steps as inSteps } from 'react-native-reanimated';

import type { TurningProps } from './types';

/** Turns its content for ever, also while the script is busy. */
export function Turning({ duration, steps, style, ...props }: TurningProps) {
  const turn = {
    animationName: turning,
    animationDuration: duration,
    animationIterationCount: 'infinite',
    animationTimingFunction: steps ? inSteps(steps, 'jump-end') : 'linear',
  } as const;
  return <Animated.View {...props} style={[turn, style]} />;
}

const turning = {
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
} as const;

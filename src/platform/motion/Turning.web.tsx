import { View, type ViewStyle } from 'react-native';

import type { TurningProps } from './types';

/** Turns its content for ever, also while the script is busy. */
export function Turning({ duration, steps, style, ...props }: TurningProps) {
  // The browser's own animation, which only its views know.
  const turn = {
    animationKeyframes: turning,
    animationDuration: `${duration}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: steps ? `steps(${steps}, jump-end)` : 'linear',
  } as ViewStyle;
  return <View {...props} style={[turn, style]} />;
}

const turning = {
  from: { transform: 'rotate(0deg)' },
  to: { transform: 'rotate(360deg)' },
};

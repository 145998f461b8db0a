import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { steps } from 'react-native-reanimated';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

const TURN_MS = 800;
const STEPS = 12;

export type LoadingIndicatorProps = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The app's own spinner, which ticks from spoke to spoke like a watch. */
export function LoadingIndicator({
  size = 32,
  color = MirvoColor.Black,
  style,
}: LoadingIndicatorProps) {
  return (
    <Animated.View role="progressbar" style={style}>
      <Animated.View style={[turning, { width: size, height: size }]}>
        <Icon name="Loading" size={size} color={color} />
      </Animated.View>
    </Animated.View>
  );
}

const turning = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: TURN_MS,
  animationIterationCount: 'infinite',
  animationTimingFunction: steps(STEPS, 'jump-end'),
} as const;

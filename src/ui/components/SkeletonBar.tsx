import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { MirvoColor } from '@/ui/tokens/colors';

type SkeletonBarProps = {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  /** "dark" stands out on a grey ground. */
  colorMode?: 'light' | 'dark';
  containerStyle?: StyleProp<ViewStyle>;
};

const colors = { light: MirvoColor.Gray200, dark: MirvoColor.Gray300 };

/** Holds the place of a text or picture that is still loading, and breathes so that it looks alive. */
export const SkeletonBar = ({
  width,
  height,
  borderRadius = 4,
  colorMode = 'light',
  containerStyle,
}: SkeletonBarProps) => (
  <Animated.View
    aria-hidden
    style={[
      breathing,
      { width, height, borderRadius, backgroundColor: colors[colorMode] },
      containerStyle,
    ]}
  />
);

const breathing = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: 900,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

import Animated from 'react-native-reanimated';

import { fontFamilyByWeight, type FontWeightName } from '@/ui/tokens/fonts';

import { Typography, type TypographyProps } from './Typography';

export type TextProps = Omit<TypographyProps, 'variant' | 'fontFamily' | 'fontSize'> & {
  weight?: FontWeightName;
  size?: number;
};

/** A text in a size of its own, where none of Typography's variants fits. */
export const Text = ({ weight = 'medium', size = 16, lineHeight = 22, ...props }: TextProps) => (
  <Typography
    fontFamily={fontFamilyByWeight[weight]}
    fontSize={size}
    lineHeight={lineHeight}
    {...props}
  />
);

/** A text whose style may follow an animated value. */
export const AnimatedText = Animated.createAnimatedComponent(Text);

import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { MirvoColor } from '@/ui/tokens/colors';

export type DividerStyle = StyleProp<AnimatedStyle<ViewStyle>>;

export const HeaderDivider = ({ style }: { style?: DividerStyle }) => (
  <Animated.View style={[line, style]} />
);

const line = { height: 1, backgroundColor: MirvoColor.BlackOp05 };

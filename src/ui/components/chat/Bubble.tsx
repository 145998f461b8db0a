import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { Typography } from '../Typography';

const corners = {
  'left-top': 'borderTopLeftRadius',
  'right-top': 'borderTopRightRadius',
  'left-bottom': 'borderBottomLeftRadius',
  'right-bottom': 'borderBottomRightRadius',
} as const;

export type BubbleCorner = keyof typeof corners;

type BubbleProps = {
  children: string;
  /** The corners that join this bubble to its neighbour or its speaker. */
  smallRadiusPosition?: readonly BubbleCorner[];
  baseRadius?: number;
  smallRadius?: number;
  backgroundColor?: string;
  textColor?: ColorInput;
  numberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** What somebody said. */
export const Bubble = ({
  children,
  smallRadiusPosition = [],
  baseRadius = 16,
  smallRadius = 2,
  backgroundColor = MirvoColor.PureWhite,
  textColor = 'black',
  numberOfLines,
  containerStyle,
  textStyles,
}: BubbleProps) => (
  <View
    style={[
      styles.bubble,
      { borderRadius: baseRadius, backgroundColor },
      Object.fromEntries(smallRadiusPosition.map((corner) => [corners[corner], smallRadius])),
      containerStyle,
    ]}
  >
    <Typography variant="body3M" color={textColor} numberOfLines={numberOfLines} style={textStyles}>
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({ bubble: { paddingHorizontal: 16, paddingVertical: 12 } });

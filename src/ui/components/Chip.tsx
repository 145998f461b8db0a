import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';
import type { FontFamily } from '@/ui/tokens/fonts';

import { TouchableOrView } from './TouchableOrView';
import { Typography } from './Typography';

type ChipProps = {
  label: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  fontFamily?: FontFamily;
  fontSize?: number;
  lineHeight?: number;
  color?: ColorInput;
  /** Sets the chip's insets and corners, and its ground where that isn't the usual one. */
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A short label on a ground of its own: a tag, a mark, a state. */
export const Chip = ({
  label,
  leftIcon,
  rightIcon,
  fontFamily = 'PretendardSemiBold',
  fontSize = 12,
  lineHeight = 16,
  color = 'white',
  containerStyle,
  onPress,
}: ChipProps) => (
  <TouchableOrView
    label={label}
    onPress={onPress}
    style={[styles.chip, !onPress && styles.untouchable, containerStyle]}
  >
    {leftIcon}
    <Typography
      fontFamily={fontFamily}
      fontSize={fontSize}
      lineHeight={lineHeight}
      color={color}
      style={styles.label}
    >
      {label}
    </Typography>
    {rightIcon}
  </TouchableOrView>
);

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', backgroundColor: MirvoColor.BlackOp40 },
  untouchable: { pointerEvents: 'none' },
  label: { flexShrink: 1, top: -1 },
});

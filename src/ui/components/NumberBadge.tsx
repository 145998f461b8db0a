import { Platform, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { Typography } from './Typography';

type NumberBadgeProps = {
  count?: number;
  size?: 'medium' | 'small';
  style?: StyleProp<ViewStyle>;
};

/** Offsets are those for one, two and three digits: wider texts reach further out. */
const sizes = {
  medium: {
    height: 18,
    fontSize: 12,
    lineHeight: 14,
    sidePadding: 6,
    right: Platform.select({ ios: [-7, -14, -23], default: [-6, -12, -19] }),
  },
  small: {
    height: 14,
    fontSize: 10,
    lineHeight: 11,
    sidePadding: 5,
    right: Platform.select({ ios: [-2, -6, -15], default: [-2, -6, -12] }),
  },
};

const digitsOf = (count: number) => (count < 10 ? 1 : count < 100 ? 2 : 3);

/** The count on an icon's corner; callers place it and show it for counts above 0. */
export function NumberBadge({ count = 0, size = 'medium', style }: NumberBadgeProps) {
  const { height, fontSize, lineHeight, sidePadding, right } = sizes[size];
  const digits = digitsOf(count);
  return (
    <View style={[styles.pill, { height, minWidth: height, right: right[digits - 1] }, style]}>
      <Typography
        align="center"
        color="white"
        fontFamily="PretendardBold"
        fontSize={fontSize}
        lineHeight={lineHeight}
        numberOfLines={1}
        style={digits > 1 && { paddingHorizontal: sidePadding }}
      >
        {count > 99 ? '99+' : count}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { justifyContent: 'center', borderRadius: 9999, backgroundColor: MirvoColor.NotiMagenta },
});

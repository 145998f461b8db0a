import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { Typography, type TypographyProps } from './Typography';

type Size = {
  height: number;
  sideInset: number;
  text: Pick<TypographyProps, 'variant' | 'fontSize' | 'lineHeight'>;
};

const sizes = {
  small: { height: 14, sideInset: 6, text: { variant: 'caption2R', fontSize: 10, lineHeight: 11 } },
  medium: { height: 18, sideInset: 6, text: { variant: 'caption2LinkSb' } },
  large: { height: 20, sideInset: 8, text: { variant: 'subButtonSb' } },
  xlarge: { height: 24, sideInset: 8, text: { variant: 'buttonSb' } },
} satisfies Record<string, Size>;

type InlineNumberBadgeProps = {
  count?: number;
  size?: keyof typeof sizes;
  /** Stands before the number. */
  icon?: ReactNode;
  backgroundColor?: string;
  isOutlined?: boolean;
};

/** A count that stands in a row of its own; `NumberBadge` is the one on an icon's corner. */
export function InlineNumberBadge({
  count = 0,
  size = 'medium',
  icon,
  backgroundColor = MirvoColor.NotiMagenta,
  isOutlined = false,
}: InlineNumberBadgeProps) {
  const { height, sideInset, text } = sizes[size];
  const isCircle = count < 10 && !icon;
  return (
    <View
      style={[
        styles.pill,
        { height, backgroundColor },
        isCircle ? { width: height } : { paddingHorizontal: sideInset },
        isOutlined && styles.outlined,
      ]}
    >
      {Boolean(icon) && <View style={styles.icon}>{icon}</View>}
      <Typography {...text} color="white" align="center" numberOfLines={1}>
        {count > 99 ? '99+' : count}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 24,
  },
  outlined: { borderWidth: 1, borderColor: MirvoColor.White },
  icon: { width: 12, height: 12 },
});

import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** Chips side by side, on as many lines as they need. */
export const ProfileCardChipGroup = ({ children }: PropsWithChildren) => (
  <View style={styles.group}>{children}</View>
);

type ProfileCardChipProps = { backgroundColor?: string; icon?: ReactNode; children?: string };

export const ProfileCardChip = ({
  backgroundColor = MirvoColor.Gray200,
  icon,
  children,
}: ProfileCardChipProps) => (
  <View style={[styles.chip, { backgroundColor }]}>
    {icon}
    <Typography variant="body1B" style={styles.label}>
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    // A long word of the user's own needs a second line.
    minHeight: 38,
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  label: { flexShrink: 1 },
});

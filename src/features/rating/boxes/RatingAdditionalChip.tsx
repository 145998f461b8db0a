import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Chip } from '@/ui/components/Chip';
import { useIsLowWindow } from '@/ui/hooks/useIsLowWindow';

type RatingAdditionalChipProps = Omit<ComponentProps<typeof Chip>, 'label'> & {
  children: string;
};

/** A few words about the person on a rating card. */
export function RatingAdditionalChip({
  children,
  containerStyle,
  ...chip
}: RatingAdditionalChipProps) {
  const isLow = useIsLowWindow();
  return (
    <Chip
      label={children}
      fontFamily="PretendardBold"
      {...(isLow ? { fontSize: 13, lineHeight: 18 } : { fontSize: 16, lineHeight: 22 })}
      {...chip}
      containerStyle={[styles.chip, isLow && styles.small, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  chip: { gap: 4, padding: 8, borderRadius: 8 },
  small: { padding: 6 },
});

import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Chip } from '@/ui/components/Chip';

type RatingAdditionalChipProps = Omit<ComponentProps<typeof Chip>, 'label'> & {
  children: string;
};

/** A few words about the person on a rating card. */
export const RatingAdditionalChip = ({
  children,
  containerStyle,
  ...chip
}: RatingAdditionalChipProps) => (
  <Chip
    label={children}
    fontFamily="PretendardBold"
    fontSize={16}
    lineHeight={22}
    {...chip}
    containerStyle={[styles.chip, containerStyle]}
  />
);

const styles = StyleSheet.create({ chip: { gap: 4, padding: 8, borderRadius: 8 } });

import { StyleSheet, View } from 'react-native';

import { Chip } from '@/ui/components/Chip';

type ProfileCardStatusChipProps = { circleColor?: string; children: string };

/** A word about the person, over their photo. */
export const ProfileCardStatusChip = ({ circleColor, children }: ProfileCardStatusChipProps) => (
  <Chip
    label={children}
    leftIcon={
      circleColor ? <View style={[styles.circle, { backgroundColor: circleColor }]} /> : undefined
    }
    containerStyle={styles.chip}
  />
);

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', gap: 4, height: 24, paddingHorizontal: 6, borderRadius: 6 },
  circle: { width: 8, height: 8, borderRadius: 4 },
});

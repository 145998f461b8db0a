import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

export const MyPagePointBadge = ({ point }: { point: number }) => (
  <View style={styles.badge}>
    <Icon name="BiscuitColored" size={16} color={MirvoColor.BiscuitYellow} />
    <Typography variant="bigBody3M" color="black-op-40">
      {point}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

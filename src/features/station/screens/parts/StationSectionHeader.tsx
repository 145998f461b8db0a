import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

/** Stays at the top while its section scrolls under it. */
export const StationSectionHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Typography variant="subtitleSb" role="heading">
      {title}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.White,
  },
});

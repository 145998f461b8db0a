import { StyleSheet, View } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

/** Offers more people of the cell. */
export const NearbyBottomSheetListFooter = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.footer}>
    <MirvoButton size="large" style={styles.button} textStyle={styles.label} onPress={onPress}>
      이 동네에서 더 찾기
    </MirvoButton>
  </View>
);

const styles = StyleSheet.create({
  footer: { padding: 16 },
  button: { backgroundColor: MirvoColor.Gray200 },
  label: { color: MirvoColor.Black },
});

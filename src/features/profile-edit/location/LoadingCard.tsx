import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { MirvoColor } from '@/ui/tokens/colors';

/** Lies over the middle of its parent and lets every touch through. */
export const LoadingCard = () => (
  <View style={styles.cover}>
    <View style={styles.card}>
      <LoadingIndicator />
    </View>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  card: {
    width: 64,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
});

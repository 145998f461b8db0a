import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { NEARBY } from '../measures';

export const NearbyBottomSheetHandle = () => (
  <View style={styles.handle}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  handle: {
    alignItems: 'center',
    justifyContent: 'center',
    height: NEARBY.bottomSheet.handleHeight,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: MirvoColor.White,
  },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: MirvoColor.BlackOp10 },
});

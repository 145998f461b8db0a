import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** Marks the photo of a person who is in the app now. */
export const ConnectingDot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  dot: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: MirvoColor.White,
    backgroundColor: MirvoColor.NotiGreen,
  },
});

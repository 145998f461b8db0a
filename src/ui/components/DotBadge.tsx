import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** Says that there is something new; callers place it on an icon's corner. */
export const DotBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.dot, style]} />
);

const styles = StyleSheet.create({
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: MirvoColor.Gray200,
    backgroundColor: MirvoColor.NotiMagenta,
  },
});

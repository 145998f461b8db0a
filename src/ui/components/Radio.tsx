import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** The mark of one choice among several; the row takes the press and says that it is checked. */
export const Radio = ({ checked, size = 24 }: { checked: boolean; size?: number }) => (
  <View
    aria-hidden
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2 },
      checked && { borderColor: MirvoColor.MirvoPurple, borderWidth: size * 0.3 },
    ]}
  />
);

const styles = StyleSheet.create({
  ring: { borderWidth: 1.5, borderColor: MirvoColor.Gray400 },
});

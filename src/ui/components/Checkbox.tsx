import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** The mark of a row that can be ticked; the row takes the press and says that it is checked. */
export const Checkbox = ({ checked, size = 24 }: { checked: boolean; size?: number }) => (
  <View aria-hidden style={[styles.box, checked && styles.checked, { width: size, height: size }]}>
    {checked && <Icon name="CheckOutlined" size={size * 0.75} color={MirvoColor.White} />}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: MirvoColor.Gray400,
    borderRadius: 6,
  },
  checked: { borderColor: MirvoColor.MirvoPurple, backgroundColor: MirvoColor.MirvoPurple },
});

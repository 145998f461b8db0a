import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

const SIZE = 18;

/** The mark of a row that can be ticked; the row takes the press and says that it is checked. */
export const AgreementTick = ({ checked }: { checked: boolean }) =>
  checked ? (
    <Icon name="AgreementCheckbox" size={SIZE} color={MirvoColor.MirvoPurple} />
  ) : (
    <View style={styles.empty} />
  );

const styles = StyleSheet.create({
  empty: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1.5,
    borderColor: MirvoColor.BlackOp07,
    borderRadius: 2,
  },
});

import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

const SIZE = 18;
/** The icon's own edges are empty: its square is as wide as the empty one then. */
const ICON_SIZE = 24;

/** The mark of a row that can be ticked; the row takes the press and says that it is checked. */
export const AgreementTick = ({ checked }: { checked: boolean }) =>
  checked ? (
    <Icon
      name="AgreementCheckbox"
      size={ICON_SIZE}
      color={MirvoColor.MirvoPurple}
      style={styles.icon}
    />
  ) : (
    <View style={styles.empty} />
  );

const styles = StyleSheet.create({
  icon: { margin: (SIZE - ICON_SIZE) / 2 },
  empty: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1.5,
    borderColor: MirvoColor.BlackOp07,
    borderRadius: 2,
  },
});

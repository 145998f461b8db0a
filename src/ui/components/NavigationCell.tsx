import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { MirvoCell, type MirvoCellProps } from './MirvoCell';

/** A row that leads to another screen; `RightComponet` stands before its chevron. */
export function NavigationCell({ RightComponet, ...cellProps }: MirvoCellProps) {
  return (
    <MirvoCell
      {...cellProps}
      RightComponet={
        <View style={styles.end}>
          {RightComponet}
          <Icon name="RightThinOutlined" size={16} color={MirvoColor.BlackOp40} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

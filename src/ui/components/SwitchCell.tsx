import { StyleSheet } from 'react-native';

import { MirvoCell, type MirvoCellProps } from './MirvoCell';
import { Switch, type MirvoSwitchProps } from './Switch';

type SwitchCellProps = Pick<
  MirvoCellProps,
  'title' | 'caption' | 'titleVariant' | 'captionVariant' | 'onTitlePress' | 'style'
> &
  Pick<MirvoSwitchProps, 'value' | 'onChangeValue'>;

/** A row with a switch, which alone answers to presses. */
export function SwitchCell({ value, onChangeValue, ...cellProps }: SwitchCellProps) {
  return (
    <MirvoCell
      {...cellProps}
      RightComponet={
        <Switch
          label={cellProps.title}
          value={value}
          onChangeValue={onChangeValue}
          style={styles.centred}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });

import { Platform, StyleSheet, Switch as PlatformSwitch, type SwitchProps } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

export type MirvoSwitchProps = Omit<
  SwitchProps,
  'value' | 'onValueChange' | 'accessibilityLabel' | 'aria-label'
> & {
  /** What a screen reader says the switch is for. */
  label: string;
  value: boolean;
  onChangeValue: (value: boolean) => void;
};

const trackColor = { false: MirvoColor.Gray300, true: MirvoColor.MirvoPurpleOp40 };

/** The browser's switch takes the colour of its "on" thumb apart. */
const browserColors = Platform.OS === 'web' && { activeThumbColor: MirvoColor.MirvoPurple };

/** Shows the caller's `value` and moves only when that changes. */
export function Switch({ label, value, onChangeValue, style, ...switchProps }: MirvoSwitchProps) {
  return (
    <PlatformSwitch
      trackColor={trackColor}
      ios_backgroundColor={MirvoColor.Gray300}
      thumbColor={value ? MirvoColor.MirvoPurple : MirvoColor.White}
      {...browserColors}
      {...switchProps}
      accessibilityLabel={label}
      value={value}
      onValueChange={onChangeValue}
      style={[styles.switch, style]}
    />
  );
}

const styles = StyleSheet.create({
  switch: { alignSelf: 'flex-start', ...Platform.select({ web: { height: 24 } }) },
});

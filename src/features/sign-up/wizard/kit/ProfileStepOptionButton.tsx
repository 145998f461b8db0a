import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getOptionButtonAppearance } from '@/features/personality-tests/questions/optionButtonAppearance';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

type OptionButtonProps = {
  selected?: boolean;
  children: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One of several answers, of which the user gives one. */
export function ProfileStepOptionButton({
  selected = false,
  children,
  onPress,
  style,
  textStyle,
}: OptionButtonProps) {
  const look = (pressed: boolean) => getOptionButtonAppearance({ pressed, selected });
  return (
    <MirvoButton
      type="custom"
      size="large"
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={(pressed) => [
        styles.button,
        { backgroundColor: look(pressed).backgroundColor },
        style,
      ]}
      textStyle={(pressed) => [
        { color: look(pressed).isTextLight ? MirvoColor.White : MirvoColor.Black },
        textStyle,
      ]}
    >
      {children}
    </MirvoButton>
  );
}

const styles = StyleSheet.create({ button: { width: '100%', height: 52 } });

import { StyleSheet, type KeyboardTypeOptions, type StyleProp, type ViewStyle } from 'react-native';

import { ClearButton } from '@/ui/components/ClearButton';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { MirvoColor } from '@/ui/tokens/colors';

type LabTextInputProps = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  keyboardType?: KeyboardTypeOptions;
  autoFocus?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export const LabTextInput = ({
  value,
  onChangeText,
  containerStyle,
  ...inputProps
}: LabTextInputProps) => (
  <MirvoTextInput
    {...inputProps}
    variant="body3M"
    color="gray-700"
    placeholderTextColor="gray-400"
    value={value}
    containerStyle={[styles.field, containerStyle]}
    right={
      value !== '' && <ClearButton icon="RoundClose" hitSlop={8} onPress={() => onChangeText('')} />
    }
    onChangeText={onChangeText}
  />
);

const styles = StyleSheet.create({
  field: {
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: MirvoColor.Gray300,
  },
});

import type { ReactNode, Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { textFocus } from '@/platform/text-focus';
import { useComposedText } from '@/ui/hooks/useComposedText';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';
import type { FontFamily } from '@/ui/tokens/fonts';
import { TextInputColors } from '@/ui/tokens/textInputColors';
import { textStyles, type TextVariant } from '@/ui/tokens/textStyles';

import { drawnTextColor } from './drawnTextColor';

const { startAtEnd } = textFocus;

/** What a `ref` on a text field holds. */
export type TextField = TextInput;

/** The placeholder is read out as the field's name; a field without one needs a `label`. */
type FieldName = { placeholder: string; label?: string } | { placeholder?: string; label: string };

export type MirvoTextInputProps = Omit<
  TextInputProps,
  'style' | 'placeholder' | 'placeholderTextColor' | 'accessibilityLabel' | 'aria-label'
> &
  FieldName & {
    ref?: Ref<TextInput>;
    variant?: TextVariant;
    color?: ColorInput;
    placeholderTextColor?: ColorInput;
    align?: TextStyle['textAlign'];
    fontFamily?: FontFamily;
    fontSize?: number;
    lineHeight?: number;
    containerStyle?: StyleProp<ViewStyle>;
    inputStyle?: StyleProp<TextStyle>;
    left?: ReactNode;
    right?: ReactNode;
  };

/** The app's text field: a bare line of text with room for something at either end. */
export function MirvoTextInput({
  variant = 'body3M',
  color = 'black',
  placeholderTextColor = 'black-op-20',
  align,
  fontFamily = textStyles[variant].fontFamily,
  fontSize = textStyles[variant].fontSize,
  lineHeight = textStyles[variant].lineHeight,
  containerStyle,
  inputStyle,
  left,
  right,
  label,
  placeholder,
  multiline,
  ...inputProps
}: MirvoTextInputProps) {
  // iOS draws a single line too low when it is given a line height.
  const isLineHeightSafe = multiline || Platform.OS !== 'ios';
  const text = useComposedText(inputProps);
  return (
    <View ref={startAtEnd} style={[styles.container, containerStyle]}>
      {left}
      <TextInput
        {...TextInputColors}
        underlineColorAndroid="transparent"
        maxFontSizeMultiplier={1.3}
        {...inputProps}
        {...text}
        multiline={multiline}
        placeholder={placeholder}
        placeholderTextColor={resolveColor(placeholderTextColor)}
        accessibilityLabel={label ?? placeholder}
        style={[
          styles.input,
          multiline && styles.multiline,
          { fontFamily, fontSize, textAlign: align },
          isLineHeightSafe && { lineHeight },
          { color: drawnTextColor(color, text.value) },
          inputStyle,
        ]}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    includeFontPadding: false,
  },
  multiline: { textAlignVertical: 'top' },
});

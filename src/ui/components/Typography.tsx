import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { pressByKey } from '@/platform/pressable/pressByKey';
import type { ColorInput } from '@/ui/tokens/colorToken';
import type { FontFamily } from '@/ui/tokens/fonts';
import { textStyles, type TextVariant } from '@/ui/tokens/textStyles';

import { drawnTextColor } from './drawnTextColor';

export type TypographyProps = TextProps & {
  variant?: TextVariant;
  color?: ColorInput;
  align?: TextStyle['textAlign'];
  fontFamily?: FontFamily;
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
};

/** Beyond this, large system text would burst the fixed heights of rows and buttons. */
const MAX_TEXT_SCALE = 1.3;

/** Follows the page's language; phones have `textBreakStrategy`. */
const centred: TextStyle = Platform.select<object>({
  default: {},
  web: { textWrapStyle: 'var(--centred-wrap)' },
});

/** The app's one text component: every other text is drawn through it. */
export function Typography({
  variant = 'body3M',
  color = 'black',
  align,
  fontFamily,
  fontSize,
  lineHeight,
  letterSpacing,
  style,
  children,
  ...textProps
}: TypographyProps) {
  const overrides = { textAlign: align, fontFamily, fontSize, lineHeight, letterSpacing };
  const given = Object.fromEntries(
    Object.entries(overrides).filter(([, value]) => value !== undefined),
  );
  return (
    <Text
      lineBreakStrategyIOS="hangul-word"
      textBreakStrategy={align === 'center' ? 'balanced' : undefined}
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...textProps}
      {...pressByKey(textProps)}
      style={[
        styles.base,
        textProps.numberOfLines === 1 && styles.oneLine,
        textStyles[variant],
        { color: drawnTextColor(color, children) },
        given,
        align === 'center' && centred,
        style,
      ]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Android's extra room above and below the letters would push Hangul off centre.
  base: { includeFontPadding: false },
  // A name written from the right begins where its row does; longer texts keep their own side.
  oneLine: { textAlign: 'left' },
});

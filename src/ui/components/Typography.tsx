import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';
import { convertToAndroidEmojiSafeColor, hasEmoji } from '@/ui/tokens/emojiSafeColor';
import type { FontFamily } from '@/ui/tokens/fonts';
import { textStyles, type TextVariant } from '@/ui/tokens/textStyles';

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

const containsEmoji = (node: ReactNode): boolean =>
  typeof node === 'string' ? hasEmoji(node) : Array.isArray(node) && node.some(containsEmoji);

const drawnColor = (color: ColorInput, children: ReactNode) =>
  (Platform.OS === 'android' && containsEmoji(children)
    ? convertToAndroidEmojiSafeColor(color)
    : undefined) ?? resolveColor(color);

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
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...textProps}
      style={[
        styles.base,
        textStyles[variant],
        { color: drawnColor(color, children) },
        given,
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
});

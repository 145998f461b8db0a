import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';
import { fontFamilyOfWeight } from '@/ui/tokens/fonts';

import { buttonHeights, buttonLook, type ButtonSize, type ButtonType } from './buttonLook';
import { LoadingIndicator } from './LoadingIndicator';
import { Touchable, type TouchableProps } from './Touchable';
import { Typography } from './Typography';

/** A value, or how it follows from whether the button is being pressed. */
type ByPress<T> = T | ((pressed: boolean) => T);

type TextContent = string | readonly (string | number)[];

/** A text names its button; any other content needs a `label` to be read out. */
type ButtonContent =
  { children: TextContent; label?: string } | { children?: ByPress<ReactNode>; label: string };

export type MirvoButtonProps = Omit<TouchableProps, 'label' | 'children' | 'style' | 'disabled'> &
  ButtonContent & {
    type?: ButtonType;
    /** A purple label, for buttons of type "text". */
    subType?: 'primary';
    size?: ButtonSize;
    disabled?: boolean;
    loadingIndicatorVisible?: boolean;
    style?: ByPress<StyleProp<ViewStyle>>;
    textStyle?: ByPress<StyleProp<TextStyle>>;
  };

const TOUCH_HEIGHT = 44;

const byPress = <T,>(value: ByPress<T>, pressed: boolean): T =>
  typeof value === 'function' ? (value as (pressed: boolean) => T)(pressed) : value;

const isText = (item: unknown): item is string | number =>
  typeof item === 'string' || typeof item === 'number';

const textOf = (content: unknown) => [content].flat().filter(isText).join(' ');

function Label({
  text,
  color,
  style,
}: {
  text: string | number;
  color: ColorInput;
  style: TextStyle;
}) {
  const { fontFamily, fontWeight, ...rest } = style;
  const family = fontFamily ?? (fontWeight && fontFamilyOfWeight(fontWeight));
  return (
    <Typography
      variant="buttonSb"
      color={color}
      align="center"
      style={[styles.label, family ? { fontFamily: family } : undefined, rest]}
    >
      {text}
    </Typography>
  );
}

export function MirvoButton({
  type = 'contained',
  subType,
  size = 'medium',
  disabled = false,
  loadingIndicatorVisible = false,
  style,
  textStyle,
  children,
  label = textOf(children),
  ...touchableProps
}: MirvoButtonProps) {
  const look = buttonLook(type, subType);
  const height = buttonHeights[size];

  const labelColor = (pressed: boolean) => {
    if (disabled) return look.disabledLabel;
    return pressed ? look.pressedLabel : look.label;
  };

  const drawItem = (item: ReactNode, pressed: boolean) =>
    isText(item) ? (
      <Label
        text={item}
        color={labelColor(pressed)}
        style={StyleSheet.flatten(byPress(textStyle, pressed)) ?? {}}
      />
    ) : (
      item
    );

  const drawContent = (pressed: boolean) => {
    const content = byPress<ReactNode>(children as ByPress<ReactNode>, pressed);
    if (typeof children === 'function') return content;
    if (!Array.isArray(content)) return drawItem(content, pressed);
    return (content as ReactNode[]).map((item, index) => (
      <Fragment key={index}>{drawItem(item, pressed)}</Fragment>
    ));
  };

  const { borderRadius } = StyleSheet.flatten([styles.box, byPress(style, true)]);

  return (
    <Touchable
      hitSlop={{ top: (TOUCH_HEIGHT - height) / 2, bottom: (TOUCH_HEIGHT - height) / 2 }}
      aria-busy={loadingIndicatorVisible}
      {...touchableProps}
      label={label}
      disabled={disabled || loadingIndicatorVisible}
      style={({ pressed }) => [
        styles.box,
        {
          backgroundColor: disabled ? look.disabledBackground : look.background,
          height,
          borderWidth: type === 'outlined' ? 1 : 0,
        },
        byPress(style, pressed),
      ]}
    >
      {({ pressed }) => (
        <>
          {drawContent(pressed)}
          {loadingIndicatorVisible && (
            <LoadingIndicator size={24} color={look.spinner} style={styles.spinner} />
          )}
          {pressed && (
            <View
              style={[
                StyleSheet.absoluteFill,
                styles.overlay,
                { backgroundColor: look.pressedOverlay, borderRadius },
              ]}
            />
          )}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    borderColor: MirvoColor.Gray300,
  },
  label: { flexShrink: 1 },
  spinner: { marginLeft: 4 },
  overlay: { pointerEvents: 'none' },
});

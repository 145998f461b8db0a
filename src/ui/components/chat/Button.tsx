import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { Touchable, type TouchableProps } from '../Touchable';
import { Typography } from '../Typography';
import { LoadingIndicatorPure } from './LoadingIndicatorPure';

const BLUE = '#4B9CFF';
const DARKER = 'rgba(0, 0, 0, 0.15)';
const LIGHTER = 'rgba(255, 255, 255, 0.15)';

type Size = { height: number; iconSize: number; iconGap: number; text: TextVariant };

const sizes = {
  xlarge: { height: 56, iconSize: 24, iconGap: 8, text: 'bigBody2Sb' },
  large: { height: 44, iconSize: 20, iconGap: 4, text: 'buttonSb' },
  medium: { height: 36, iconSize: 20, iconGap: 4, text: 'buttonSb' },
  small: { height: 28, iconSize: 18, iconGap: 4, text: 'subButtonSb' },
} satisfies Record<string, Size>;

type Look = { box: ViewStyle; label: ColorInput; pressed?: string };

const looks = {
  primary: { box: {}, label: 'white', pressed: LIGHTER },
  secondary: { box: { backgroundColor: MirvoColor.Gray200 }, label: 'black', pressed: DARKER },
  outline: {
    box: { backgroundColor: MirvoColor.White, borderWidth: 1, borderColor: MirvoColor.Gray300 },
    label: 'black',
    pressed: DARKER,
  },
  text: { box: { backgroundColor: 'transparent' }, label: 'black-op-60' },
} satisfies Record<string, Look>;

const radii = { rounded: 100, none: 0 };

/** A text names its button; one that shows only an icon needs a `label` to be read out. */
type ButtonName = { children: string; label?: string } | { children?: undefined; label: string };

export type ButtonProps = Pick<TouchableProps, 'onPress' | 'onPressIn' | 'onPressOut'> &
  ButtonName & {
    icon?: ReactNode;
    size?: keyof typeof sizes;
    variant?: keyof typeof looks;
    radius?: number | keyof typeof radii;
    isDisabled?: boolean;
    isLoading?: boolean;
    /** The ground of a "primary" button. */
    backgroundColor?: string;
    disabledBackgroundColor?: string;
    /** Whether a "primary" button grows lighter or darker while pressed. */
    overlayType?: 'light' | 'dark';
    textColor?: ColorInput;
    textLeftComponent?: ReactNode;
    textRightComponent?: ReactNode;
    loadingTheme?: 'light' | 'dark';
    style?: StyleProp<ViewStyle>;
  };

/** The chat's own button, whose colours a conversation chooses. */
export function Button({
  children,
  label = children ?? '',
  icon,
  size = 'medium',
  variant = 'primary',
  radius = 8,
  isDisabled = false,
  isLoading = false,
  backgroundColor = BLUE,
  disabledBackgroundColor = MirvoColor.Gray300,
  overlayType = 'light',
  textColor,
  textLeftComponent,
  textRightComponent,
  loadingTheme = 'light',
  style,
  ...pressHandlers
}: ButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { height, iconSize, iconGap, text } = sizes[size];
  const look: Look = looks[variant];
  const overlay = variant === 'primary' && overlayType === 'dark' ? DARKER : look.pressed;
  const isOff = isDisabled && !isLoading;
  const isFaint = isOff && variant === 'text';
  return (
    <Touchable
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      {...pressHandlers}
      label={label}
      aria-busy={isLoading}
      disabled={isDisabled || isLoading}
      style={[
        styles.box,
        {
          height,
          backgroundColor,
          borderRadius: typeof radius === 'number' ? radius : radii[radius],
        },
        look.box,
        isOff && variant !== 'text' && { backgroundColor: disabledBackgroundColor },
        isPressed && variant === 'text' && styles.faded,
        style,
      ]}
    >
      {Boolean(icon) && <View style={{ width: iconSize, marginRight: iconGap }}>{icon}</View>}
      {children ? (
        <View style={styles.label}>
          {textLeftComponent}
          <Typography
            variant={text}
            color={isFaint ? 'gray-400' : (textColor ?? look.label)}
            allowFontScaling={false}
            numberOfLines={1}
            style={styles.text}
          >
            {children}
          </Typography>
          {textRightComponent}
          {isLoading && <LoadingIndicatorPure theme={loadingTheme} size={iconSize} />}
        </View>
      ) : null}
      {isPressed && overlay !== undefined && (
        <View style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: overlay }]} />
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
    overflow: 'hidden',
  },
  faded: { opacity: 0.5 },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4 },
  text: { flexShrink: 1 },
  overlay: { pointerEvents: 'none' },
});

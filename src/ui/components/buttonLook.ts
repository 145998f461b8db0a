import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

export type ButtonType = 'contained' | 'outlined' | 'text' | 'custom';
export type ButtonSize = 'small' | 'medium' | 'large';

type Look = {
  background: ColorInput;
  disabledBackground: ColorInput;
  pressedOverlay: ColorInput;
  label: ColorInput;
  pressedLabel: ColorInput;
  disabledLabel: ColorInput;
  spinner: ColorInput;
};

export const buttonHeights: Record<ButtonSize, number> = { small: 28, medium: 36, large: 44 };

const text: Look = {
  background: 'transparent',
  disabledBackground: 'transparent',
  pressedOverlay: 'transparent',
  label: MirvoColor.Black,
  pressedLabel: MirvoColor.Gray600,
  disabledLabel: MirvoColor.Gray400,
  spinner: MirvoColor.Gray600,
};

const purpleText: Look = {
  ...text,
  label: MirvoColor.MirvoPurple,
  pressedLabel: MirvoColor.MirvoLightPurple,
};

const looks: Record<ButtonType, Look> = {
  contained: {
    background: MirvoColor.MirvoPurple,
    disabledBackground: MirvoColor.Gray400,
    pressedOverlay: MirvoColor.BlackOp10,
    label: MirvoColor.White,
    pressedLabel: MirvoColor.White,
    disabledLabel: MirvoColor.White,
    spinner: MirvoColor.White,
  },
  outlined: {
    background: MirvoColor.White,
    disabledBackground: MirvoColor.White,
    pressedOverlay: MirvoColor.BlackOp05,
    label: MirvoColor.Black,
    pressedLabel: MirvoColor.Black,
    disabledLabel: MirvoColor.Gray400,
    spinner: MirvoColor.Gray600,
  },
  text,
  custom: text,
};

export const buttonLook = (type: ButtonType, subType?: 'primary') =>
  type === 'text' && subType === 'primary' ? purpleText : looks[type];

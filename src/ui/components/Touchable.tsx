import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';

import { stylePage } from '@/platform/page-style';
import { TextInputColors } from '@/ui/tokens/textInputColors';

stylePage({
  accentColor: TextInputColors.cursorColor,
  selectionColor: TextInputColors.selectionColor,
});

export type TouchableProps = Omit<
  PressableProps,
  'accessibilityLabel' | 'accessibilityRole' | 'aria-label'
> & {
  /** What a screen reader says; required, so that no control stays nameless. */
  label: string;
  ref?: Ref<View>;
};

/** The base of everything that can be pressed. */
export function Touchable({ label, role = 'button', ...pressableProps }: TouchableProps) {
  return <Pressable role={role} {...pressableProps} accessibilityLabel={label} />;
}

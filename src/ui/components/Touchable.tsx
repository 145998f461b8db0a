import { useId, type Ref } from 'react';
import type { GestureResponderEvent, PressableProps, View } from 'react-native';

import { isSecondTap } from '@/platform/double-tap';
import { stylePage } from '@/platform/page-style';
import { Pressable } from '@/platform/pressable';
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

let lastPressed = '';

/**
 * The base of everything that can be pressed. The second tap of a double tap is meant for what the first
 * one hit, never for a control that has come under the finger since.
 */
export function Touchable({ label, role = 'button', onPress, ...pressableProps }: TouchableProps) {
  const id = useId();

  const press = (event: GestureResponderEvent) => {
    if (isSecondTap(event) && lastPressed !== id) return;
    lastPressed = id;
    onPress?.(event);
  };

  return (
    <Pressable
      role={role}
      {...pressableProps}
      onPress={onPress && press}
      accessibilityLabel={label}
    />
  );
}

import { useId, type Ref } from 'react';
import {
  Platform,
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  StyleSheet,
  View,
} from 'react-native';

import { isSecondTap } from '@/platform/double-tap';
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

const allSides = (width: number) => ({ top: width, right: width, bottom: width, left: width });

/** Browsers know no `hitSlop`: there an invisible rim belongs to the control. */
function TouchRim({ hitSlop = 0 }: Pick<PressableProps, 'hitSlop'>) {
  const sides = typeof hitSlop === 'number' ? allSides(hitSlop) : hitSlop;
  const { top = 0, right = 0, bottom = 0, left = 0 } = sides ?? {};
  return <View style={[styles.rim, { top: -top, right: -right, bottom: -bottom, left: -left }]} />;
}

/** A button that is on is selected to phones and pressed to browsers. */
const browserState = (isOn?: boolean) => ({ 'aria-selected': undefined, 'aria-pressed': isOn });

const isBrowser = Platform.OS === 'web';

let lastPressed = '';

/**
 * The base of everything that can be pressed. The second tap of a double tap is meant for what the first
 * one hit, never for a control that has come under the finger since.
 */
export function Touchable({
  label,
  role = 'button',
  onPress,
  children,
  ...pressableProps
}: TouchableProps) {
  const id = useId();
  const { hitSlop } = pressableProps;

  const press = (event: GestureResponderEvent) => {
    if (isSecondTap(event) && lastPressed !== id) return;
    lastPressed = id;
    onPress?.(event);
  };

  return (
    <Pressable
      role={role}
      {...pressableProps}
      {...(isBrowser && role === 'button' && browserState(pressableProps['aria-selected']))}
      onPress={onPress && press}
      accessibilityLabel={label}
    >
      {isBrowser && hitSlop
        ? (state) => (
            <>
              <TouchRim hitSlop={hitSlop} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )
        : children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ rim: { position: 'absolute' } });

import { Pressable as BasePressable, StyleSheet, View, type PressableProps } from 'react-native';

import { pressByKey } from './pressByKey';

const allSides = (width: number) => ({ top: width, right: width, bottom: width, left: width });

/** Browsers know no `hitSlop`: there an invisible rim belongs to the control. */
function TouchRim({ hitSlop }: Pick<PressableProps, 'hitSlop'>) {
  const sides = typeof hitSlop === 'number' ? allSides(hitSlop) : hitSlop;
  const { top = 0, right = 0, bottom = 0, left = 0 } = sides ?? {};
  return <View style={[styles.rim, { top: -top, right: -right, bottom: -bottom, left: -left }]} />;
}

/** A button that is on is selected to phones and pressed to browsers. */
const browserState = (isOn?: boolean) => ({ 'aria-selected': undefined, 'aria-pressed': isOn });

export function Pressable({ children, ...props }: PressableProps) {
  const { hitSlop, role } = props;
  return (
    <BasePressable
      {...props}
      {...pressByKey(props)}
      {...(role === 'button' && browserState(props['aria-selected']))}
    >
      {hitSlop
        ? (state) => (
            <>
              <TouchRim hitSlop={hitSlop} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )
        : children}
    </BasePressable>
  );
}

const styles = StyleSheet.create({ rim: { position: 'absolute' } });

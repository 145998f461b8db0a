import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Platform,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { adjustable } from '@/platform/adjustable';
import { haptic } from '@/ui/haptics';

import { getTouchedValue } from './getTouchedValue';

export type RatingHandle = {
  /** Shows a value, or none, without telling `onChange`. */
  setCurrentRating: (value?: number) => void;
  reset: () => void;
};

export type RatingProps = {
  /** From left to right. */
  values: readonly number[];
  defaultValue?: number;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  item: (state: { isFilled: boolean }) => ReactNode;
  /** A touch has ended on a value. */
  onSelect?: (value: number) => void;
  /** At every move of a touch; nothing once the finger has left the row. */
  onChange?: (value?: number) => void;
  ref?: Ref<RatingHandle>;
};

type Touch = { startY: number; hasLeft: boolean; value?: number };

/** A row of marks that is rated by sliding over it; a keyboard's arrows and Enter do the same. */
export function Rating({
  values,
  defaultValue,
  disabled = false,
  containerStyle,
  item,
  onSelect,
  onChange,
  ref,
}: RatingProps) {
  const { t } = useTranslation();
  const [shown, setShown] = useState(defaultValue);
  const [followed, setFollowed] = useState(defaultValue);
  if (followed !== defaultValue) {
    setFollowed(defaultValue);
    setShown(defaultValue);
  }
  const size = useRef({ width: 0, height: 0 });
  const touch = useRef<Touch>({ startY: 0, hasLeft: false });

  useImperativeHandle(ref, () => ({
    setCurrentRating: setShown,
    reset: () => setShown(defaultValue),
  }));

  const show = (value?: number) => {
    if (value !== undefined && value !== touch.current.value) haptic();
    touch.current.value = value;
    setShown(value);
    onChange?.(value);
  };

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (disabled || touch.current.hasLeft) return;
    const { width, height } = size.current;
    const distance = Math.abs(nativeEvent.pageY - touch.current.startY);
    touch.current.hasLeft = distance > 0 && distance >= height;
    show(touch.current.hasLeft ? undefined : getTouchedValue(nativeEvent.locationX, width, values));
  };

  const handleEnd = () => {
    const { hasLeft, value } = touch.current;
    if (!disabled && !hasLeft && value !== undefined) onSelect?.(value);
  };

  const position = shown === undefined ? -1 : values.indexOf(shown);

  const step = (by: number) => {
    const next = values[Math.max(0, position + by)];
    if (disabled || next === undefined || next === shown) return;
    touch.current = { startY: 0, hasLeft: false, value: shown };
    show(next);
  };
  const choose = () => {
    if (!disabled && shown !== undefined) onSelect?.(shown);
  };

  const keys: Partial<Record<string, () => void>> = {
    ArrowRight: () => step(1),
    ArrowUp: () => step(1),
    ArrowLeft: () => step(-1),
    ArrowDown: () => step(-1),
    Enter: choose,
    ' ': choose,
  };
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    const act = keys[event.key];
    if (!act) return;
    event.preventDefault();
    act();
  };

  return (
    <View
      {...adjustable('slider', choose)}
      accessible
      aria-label={t('별점.t')}
      aria-disabled={disabled}
      aria-valuemin={0}
      aria-valuemax={values.length}
      aria-valuenow={position + 1}
      aria-valuetext={t('별 {{total}}개 중 {{value}}개.t', {
        total: values.length,
        value: position + 1,
      })}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) => {
        if (actionName === 'activate') choose();
        else step(actionName === 'increment' ? 1 : -1);
      }}
      tabIndex={disabled ? -1 : 0}
      {...(Platform.OS === 'web' && { onKeyDown })}
      onLayout={({ nativeEvent: { layout } }) => {
        // A screen that another one covers measures nothing in the browser.
        if (layout.width > 0) size.current = layout;
      }}
      onStartShouldSetResponder={() => !disabled}
      onResponderGrant={(event) => {
        touch.current = { startY: event.nativeEvent.pageY, hasLeft: false, value: shown };
        follow(event);
        // Android: the list around the row must not take the slide for its own.
        return true;
      }}
      onResponderMove={follow}
      onResponderRelease={handleEnd}
      onResponderTerminationRequest={() => false}
      onResponderTerminate={() => show(undefined)}
      style={[styles.row, containerStyle]}
    >
      {values.map((value, index) => (
        <View key={value} style={styles.item}>
          {item({ isFilled: index <= position })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 264,
    // Positions then count from the row's own edge, whichever mark the finger is on.
    pointerEvents: 'box-only',
    ...Platform.select({ web: { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } }),
  },
  item: { pointerEvents: 'none' },
});

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { adjustable } from '@/platform/adjustable';
import { MirvoColor } from '@/ui/tokens/colors';

import { Typography } from './Typography';
import { useWheelSteps } from './useWheelSteps';

const ROW = 44;
const VISIBLE_ROWS = 5;
const MARGIN = (ROW * (VISIBLE_ROWS - 1)) / 2;
/** How far the wheel runs on after a flick, in seconds of its speed. */
const RUN_ON = 0.2;

type WheelPickerProps = {
  /** Read out with the chosen option. */
  label: string;
  options: readonly string[];
  /** Where the wheel stands at first; else at the first option. */
  defaultValue?: string;
  /** Told of the starting option too, so that what shows is always what is chosen. */
  onChange: (value: string) => void;
};

/** Chooses one of many options by turning a wheel: with a finger, a mouse or the arrow keys. */
export function WheelPicker({ label, options, defaultValue, onChange }: WheelPickerProps) {
  const last = options.length - 1;
  const [index, setIndex] = useState(() => Math.max(0, options.indexOf(defaultValue ?? '')));
  const offset = useSharedValue(index * ROW);
  const start = useSharedValue(0);
  const wheel = useRef<View>(null);

  const report = useEffectEvent((value: string) => onChange(value));
  const value = options[index];
  useEffect(() => {
    if (value !== undefined) report(value);
  }, [value]);

  const turnTo = (row: number) => {
    const next = Math.min(Math.max(row, 0), last);
    setIndex(next);
    offset.set(withTiming(next * ROW, { duration: 250, easing: Easing.out(Easing.cubic) }));
  };
  useWheelSteps(wheel, (rows) => turnTo(index + rows));

  const drag = Gesture.Pan()
    // Wins against the sheet around it, which would move instead.
    .activeOffsetY([-3, 3])
    .onStart(() => start.set(offset.get()))
    .onUpdate(({ translationY }) => {
      offset.set(clamp(start.get() - translationY, -ROW / 2, last * ROW + ROW / 2));
    })
    .onEnd(({ velocityY }) => {
      scheduleOnRN(turnTo, Math.round((offset.get() - velocityY * RUN_ON) / ROW));
    });
  const tap = Gesture.Tap().onEnd(({ y }) => {
    scheduleOnRN(turnTo, Math.floor((offset.get() + y - MARGIN) / ROW));
  });

  const turned = useAnimatedStyle(() => ({ transform: [{ translateY: MARGIN - offset.get() }] }));
  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <View
        ref={wheel}
        accessible
        focusable
        tabIndex={0}
        {...adjustable('spinbutton')}
        aria-label={label}
        aria-valuetext={value}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          turnTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        style={styles.wheel}
      >
        <View style={styles.band} />
        <Animated.View style={turned}>
          {options.map((option) => (
            <View key={option} style={styles.row}>
              <Typography
                variant="bigBody2Sb"
                color={option === value ? 'black' : 'black-op-40'}
                numberOfLines={1}
              >
                {option}
              </Typography>
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  wheel: { height: ROW * VISIBLE_ROWS, overflow: 'hidden', userSelect: 'none' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: MARGIN,
    height: ROW,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});

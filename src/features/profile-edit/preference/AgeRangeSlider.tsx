import { Platform, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { adjustable } from '@/platform/adjustable';
import { onSeenLayout } from '@/platform/seenLayout';
import { MirvoColor } from '@/ui/tokens/colors';

import type { Range } from './ageRange';
import { getThumbLeft, moveByTap, moveEnd, THUMB_SIZE, type End } from './sliderMoves';

const TRACK_HEIGHT = 4;
const DOT_SIZE = 16;

type AgeRangeSliderProps = {
  min: number;
  max: number;
  /** Where the thumbs stand at first; from then on they go where the user moves them. */
  value: Range;
  /** What a screen reader calls the two thumbs. */
  labels: Record<End, string>;
  /** Told of every new range, also while a thumb is on its way. */
  onChange: (range: Range) => void;
};

const steps: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  increment: 1,
  decrement: -1,
};

/** Chooses whole numbers from one to another, with fingers, a mouse or the arrow keys. */
export function AgeRangeSlider({ min, max, value, labels, onChange }: AgeRangeSliderProps) {
  const trackWidth = useSharedValue(0);
  const minValue = useSharedValue(value.min);
  const maxValue = useSharedValue(value.max);
  const minStart = useSharedValue(value.min);
  const maxStart = useSharedValue(value.max);
  const scale = { min, max };

  const readRange = () => {
    'worklet';
    return { min: minValue.get(), max: maxValue.get() };
  };

  const take = (next: Range) => {
    'worklet';
    if (next.min === minValue.get() && next.max === maxValue.get()) return;
    minValue.set(next.min);
    maxValue.set(next.max);
    scheduleOnRN(onChange, next);
  };

  const createDrag = (end: End) => {
    const current = end === 'min' ? minValue : maxValue;
    const start = end === 'min' ? minStart : maxStart;
    return (
      Gesture.Pan()
        // Up and down belongs to the page around the slider.
        .activeOffsetX([-2, 2])
        .failOffsetY([-12, 12])
        .hitSlop({ vertical: 10 })
        .onBegin(() => start.set(current.get()))
        .onUpdate(({ translationX }) => {
          const length = trackWidth.get() - THUMB_SIZE;
          if (length <= 0) return;
          const moved = start.get() + (translationX / length) * (max - min);
          take(moveEnd(readRange(), scale, end, moved));
        })
    );
  };

  const tap = Gesture.Tap().onEnd(({ x }) => {
    const length = trackWidth.get() - THUMB_SIZE;
    if (length > 0) take(moveByTap(readRange(), scale, x, length));
  });

  const createThumb = (end: End, place: object) => {
    const step = (name: string) => {
      const by = steps[name];
      if (by === undefined) return false;
      const range = readRange();
      take(moveEnd(range, scale, end, range[end] + by));
      return true;
    };
    const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
      if (step(event.key)) event.preventDefault();
    };
    return (
      <GestureDetector gesture={createDrag(end)}>
        <Animated.View
          accessible
          tabIndex={0}
          {...adjustable('slider')}
          aria-label={labels[end]}
          aria-valuemin={min}
          aria-valuemax={max}
          aria-valuenow={value[end]}
          // Without a text, iPhones read the number as a percentage.
          aria-valuetext={String(value[end])}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
          {...(Platform.OS === 'web' && { onKeyDown })}
          style={[styles.thumb, place]}
        >
          <Animated.View style={styles.dot} />
        </Animated.View>
      </GestureDetector>
    );
  };

  const minPlace = useAnimatedStyle(() => ({
    left: getThumbLeft(minValue.get(), scale, trackWidth.get()),
  }));
  const maxPlace = useAnimatedStyle(() => ({
    left: getThumbLeft(maxValue.get(), scale, trackWidth.get()),
  }));
  const fill = useAnimatedStyle(() => {
    const left = getThumbLeft(minValue.get(), scale, trackWidth.get());
    const right = getThumbLeft(maxValue.get(), scale, trackWidth.get());
    return { left: left + THUMB_SIZE / 2, width: Math.max(right - left, 0) };
  });

  return (
    <GestureDetector gesture={tap}>
      <Animated.View
        style={styles.slider}
        onLayout={onSeenLayout(({ width }) => trackWidth.set(width))}
      >
        <Animated.View style={styles.track} />
        <Animated.View style={[styles.fill, fill]} />
        {createThumb('min', minPlace)}
        {createThumb('max', maxPlace)}
      </Animated.View>
    </GestureDetector>
  );
}

const line = {
  position: 'absolute',
  top: (THUMB_SIZE - TRACK_HEIGHT) / 2,
  height: TRACK_HEIGHT,
  borderRadius: TRACK_HEIGHT / 2,
} as const;

const styles = StyleSheet.create({
  slider: { height: THUMB_SIZE, ...Platform.select({ web: { userSelect: 'none' } }) },
  track: {
    ...line,
    right: THUMB_SIZE / 2,
    left: THUMB_SIZE / 2,
    backgroundColor: MirvoColor.BlackOp07,
  },
  fill: { ...line, backgroundColor: MirvoColor.MirvoPurple },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});

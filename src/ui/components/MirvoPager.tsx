import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { onSeenLayout } from '@/platform/seenLayout';

const movement = { duration: 300, easing: Easing.out(Easing.cubic) };
/** How far a released page runs on, in seconds of its speed. */
const RUN_ON = 0.15;

export type MirvoPagerHandle = { scrollToIndex: (target: { index: number }) => void };

type MirvoPagerProps<Item> = {
  ref?: Ref<MirvoPagerHandle>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  initialPage?: number;
  onChangeIndex?: (page: { index: number }) => void;
  /** Lets the user turn the pages by hand; else they turn by `scrollToIndex` alone. */
  swipeEnabled?: boolean;
  /** Whether the page that comes up takes touches at once; else a second tap can't hit it by mistake. */
  touchableWhileTurning?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Whole pages side by side. A page is drawn from when it is first needed, and then keeps its state. */
export function MirvoPager<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  initialPage = 0,
  onChangeIndex,
  swipeEnabled = false,
  touchableWhileTurning = swipeEnabled,
  style,
}: MirvoPagerProps<Item>) {
  const [index, setIndex] = useState(initialPage);
  const [drawn, setDrawn] = useState<ReadonlySet<number>>(new Set([initialPage]));
  const [isMoving, setIsMoving] = useState(false);
  const [width, setWidth] = useState(0);
  const position = useSharedValue(initialPage);
  const start = useSharedValue(initialPage);
  const last = data.length - 1;

  const settle = (page: number) => {
    setIsMoving(true);
    position.set(
      withTiming(page, movement, (isDone) => {
        if (isDone) scheduleOnRN(setIsMoving, false);
      }),
    );
  };

  const turnTo = (page: number) => {
    if (page < 0 || page > last) return;
    settle(page);
    if (page === index) return;
    setDrawn((before) => new Set([...before, page]));
    setIndex(page);
    onChangeIndex?.({ index: page });
  };
  useImperativeHandle(ref, () => ({ scrollToIndex: (target) => turnTo(target.index) }));

  const release = (goal: number) =>
    turnTo(Math.min(Math.max(Math.round(goal), index - 1, 0), index + 1, last));

  const isDrawn = (page: number) =>
    drawn.has(page) || (swipeEnabled && Math.abs(page - index) === 1);

  const swipe = Gesture.Pan()
    .enabled(swipeEnabled && width > 0)
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      start.set(position.get());
      scheduleOnRN(setIsMoving, true);
    })
    .onUpdate(({ translationX }) => {
      const goal = start.get() - translationX / width;
      const overshoot = goal - Math.min(Math.max(goal, 0), last);
      position.set(goal - overshoot * 0.7);
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(release, position.get() - (velocityX * RUN_ON) / width);
    });

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: `${-position.get() * 100}%` }],
  }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View
        style={[styles.frame, clipped, style]}
        onLayout={onSeenLayout((layout) => setWidth(layout.width))}
      >
        <Animated.View style={[styles.pages, slide]}>
          {data.map((item, page) => {
            const isCurrent = page === index;
            return isDrawn(page) ? (
              <View
                key={keyExtractor(item, page)}
                aria-hidden={!isCurrent}
                style={[
                  styles.page,
                  { left: `${page * 100}%` },
                  (!isCurrent || (isMoving && !touchableWhileTurning)) && styles.untouchable,
                  !isCurrent && !isMoving && unreachable,
                ]}
              >
                {renderItem({ item, index: page })}
              </View>
            ) : null;
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/** A browser scrolls a merely hidden overflow to whatever takes the focus there. */
const clipped = Platform.OS === 'web' ? ({ overflow: 'clip' } as object) : undefined;

/** Keeps a keyboard's Tab out of the pages beside the current one. */
const unreachable = Platform.OS === 'web' ? ({ visibility: 'hidden' } as object) : undefined;

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
  untouchable: { pointerEvents: 'none' },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import {
  getDropIndex,
  getTargetSlot,
  ITEM_TOTAL_WIDTH,
  moveItem,
  SPRING_CONFIG,
} from './stripGeometry';
import type { StripDrag } from './useStripDrag';

const LONG_PRESS_MS = 200;
const LIFTED_SCALE = 1.05;

type DraggableItemProps = {
  id: string;
  index: number;
  totalItems: number;
  drag: Pick<StripDrag, 'state' | 'begin' | 'move' | 'end'>;
  onDragEnd: (from: number, to: number) => void;
  children: ReactNode;
};

/** A place in the strip whose photo can be taken to another one. */
export function DraggableItem({
  id,
  index,
  totalItems,
  drag,
  onDragEnd,
  children,
}: DraggableItemProps) {
  const { state, begin, move, end } = drag;
  const translateX = useSharedValue(index * ITEM_TOTAL_WIDTH);
  const scale = useSharedValue(1);
  const zIndex = useSharedValue(0);
  const isDragging = useSharedValue(false);
  /** -1 sends the photo to its place anew. */
  const currentSlot = useSharedValue(index);

  useAnimatedReaction(
    () => state.get(),
    ({ order, drag: dragged }) => {
      const slot = order.indexOf(id);
      if (slot < 0) return;
      if (isDragging.get()) {
        translateX.set(index * ITEM_TOTAL_WIDTH + dragged.distance);
        return;
      }
      const target = getTargetSlot(slot, dragged);
      if (target === currentSlot.get()) return;
      currentSlot.set(target);
      translateX.set(withSpring(target * ITEM_TOTAL_WIDTH, SPRING_CONFIG));
    },
  );

  const pan = Gesture.Pan()
    .activateAfterLongPress(LONG_PRESS_MS)
    .onStart(() => {
      isDragging.set(true);
      scale.set(withSpring(LIFTED_SCALE, SPRING_CONFIG));
      zIndex.set(100);
      begin(index);
    })
    .onUpdate(({ translationX }) => move(translationX))
    .onEnd(() => {
      const { order, drag: dragged } = state.get();
      const newIndex = getDropIndex(dragged, totalItems);
      isDragging.set(false);
      scale.set(withSpring(1, SPRING_CONFIG));
      zIndex.set(0);
      currentSlot.set(-1);
      end(moveItem(order, index, newIndex));
      scheduleOnRN(onDragEnd, index, newIndex);
    });

  const place = useAnimatedStyle(() => ({
    zIndex: zIndex.get(),
    transform: [{ translateX: translateX.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.item, place]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ item: { position: 'absolute', left: 0 } });

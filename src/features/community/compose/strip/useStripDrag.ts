import { useEffect } from 'react';
import type { ScrollView } from 'react-native';
import {
  scrollTo,
  useAnimatedRef,
  useDerivedValue,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';

import {
  getRowWidth,
  getScrollDirection,
  HORIZONTAL_PADDING,
  ITEM_TOTAL_WIDTH,
  type ScrollDirection,
} from './stripGeometry';

/**
 * What the photos of the strip know of the one that is being dragged. All of it lives where the
 * animations run, so that nothing waits for the rest of the app.
 */
export function useStripDrag(ids: readonly string[]) {
  const strip = useAnimatedRef<ScrollView>();
  const scrollOffset = useScrollOffset(strip);
  const scrollStartOffset = useSharedValue(0);
  const draggedIndex = useSharedValue(-1);
  const draggedPosition = useSharedValue(0);
  const order = useSharedValue<readonly string[]>(ids);
  const viewportWidth = useSharedValue(0);
  const contentTotalWidth = useSharedValue(0);
  const autoScrollDir = useSharedValue<ScrollDirection>(0);
  const prevDragX = useSharedValue(0);

  const idText = ids.join('\n');
  useEffect(() => {
    const current = idText.split('\n');
    order.set(current);
    contentTotalWidth.set(getRowWidth(current.length) + 2 * HORIZONTAL_PADDING);
  }, [idText, order, contentTotalWidth]);

  const state = useDerivedValue(() => ({
    order: order.get(),
    drag: {
      index: draggedIndex.get(),
      distance: draggedPosition.get() + scrollOffset.get() - scrollStartOffset.get(),
    },
  }));

  useFrameCallback(() => {
    const offset = scrollOffset.get();
    const position = draggedPosition.get();
    const moved = position - prevDragX.get();
    prevDragX.set(position);

    const before = autoScrollDir.get();
    const width = viewportWidth.get();
    const isDragging = draggedIndex.get() >= 0 && width > 0;
    if (!isDragging && before === 0) return;

    const maxOffset = Math.max(0, contentTotalWidth.get() - width);
    const direction = isDragging
      ? getScrollDirection({
          direction: before,
          itemLeft:
            HORIZONTAL_PADDING +
            draggedIndex.get() * ITEM_TOTAL_WIDTH +
            position -
            scrollStartOffset.get(),
          moved,
          viewportWidth: width,
          offset,
          maxOffset,
        })
      : 0;
    if (direction === before) return;
    autoScrollDir.set(direction);
    if (direction === 0) scrollTo(strip, offset, 0, false);
    else scrollTo(strip, direction === 1 ? maxOffset : 0, 0, true);
  });

  return {
    strip,
    state,
    measureStrip: (width: number) => viewportWidth.set(width),
    begin: (index: number) => {
      'worklet';
      draggedIndex.set(index);
      draggedPosition.set(0);
      scrollStartOffset.set(scrollOffset.get());
    },
    move: (distance: number) => {
      'worklet';
      draggedPosition.set(distance);
    },
    end: (nextOrder: readonly string[]) => {
      'worklet';
      order.set(nextOrder);
      draggedIndex.set(-1);
      draggedPosition.set(0);
    },
  };
}

export type StripDrag = ReturnType<typeof useStripDrag>;

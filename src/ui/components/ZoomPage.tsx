import { useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { onSeenLayout } from '@/platform/seenLayout';

import { settledZoom, unzoomed, zoomAround, type Zoom } from './zoom';

const SETTLE_MS = 200;
const TAP_SCALE = 2.5;
const STEP = 1.25;

export type ZoomPageHandle = { zoom: (direction: 1 | -1) => void };

type ZoomPageProps = {
  ref?: Ref<ZoomPageHandle>;
  isCurrent: boolean;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  children: ReactNode;
};

/** One picture that two fingers, a double tap or the mouse wheel bring closer. */
export function ZoomPage({ ref, isCurrent, isZoomed, onZoomChange, children }: ZoomPageProps) {
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const zoom = useSharedValue<Zoom>(unzoomed);
  const start = useSharedValue({ ...unzoomed, focalX: 0, focalY: 0 });

  const settle = (goal: Zoom) => {
    'worklet';
    const settled = settledZoom(goal, frame);
    zoom.set(withTiming(settled, { duration: SETTLE_MS }));
    scheduleOnRN(onZoomChange, settled.scale > 1);
  };

  useEffect(() => {
    if (!isCurrent) zoom.set(unzoomed);
  }, [isCurrent, zoom]);

  useImperativeHandle(ref, () => ({
    zoom(direction) {
      const before = zoom.get();
      settle(zoomAround(before, before.scale * STEP ** direction, { x: 0, y: 0 }));
    },
  }));

  const fromCentre = (x: number, y: number) => {
    'worklet';
    return { x: x - frame.width / 2, y: y - frame.height / 2 };
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => start.set({ ...zoom.get(), focalX, focalY }))
    .onUpdate(({ scale, focalX, focalY }) => {
      const before = start.get();
      const from = fromCentre(before.focalX, before.focalY);
      zoom.set(zoomAround(before, before.scale * scale, from, fromCentre(focalX, focalY)));
    })
    .onEnd(() => settle(zoom.get()));

  const drag = Gesture.Pan()
    .enabled(isZoomed)
    .maxPointers(1)
    .onStart(() => start.set({ ...zoom.get(), focalX: 0, focalY: 0 }))
    .onUpdate(({ translationX, translationY }) => {
      const { scale, x, y } = start.get();
      zoom.set({ scale, x: x + translationX, y: y + translationY });
    })
    .onEnd(() => settle(zoom.get()));

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(10)
    .onEnd(({ x, y }) => {
      settle(isZoomed ? unzoomed : zoomAround(zoom.get(), TAP_SCALE, fromCentre(x, y)));
    });

  const place = useAnimatedStyle(() => {
    const { scale, x, y } = zoom.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, drag, doubleTap)} touchAction="none">
      <View
        style={styles.frame}
        onLayout={onSeenLayout(({ width, height }) => setFrame({ width, height }))}
      >
        <Animated.View style={[styles.picture, place]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

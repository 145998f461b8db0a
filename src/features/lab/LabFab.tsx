import { useNavigationContainerRef } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { getUpdateChannelLabel, isLabEnabled } from '@/core/updates/updateChannel';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { containsLabRoute } from './containsLabRoute';
import { LabBtn } from './LabBtn';

const SIZE = 48;
/** Leaves a part of the button on the screen. */
const DOCK_TRANSLATE_X = 32;
const DOCK_ROTATION = -90;
const LONG_PRESS_MS = 350;

const openLab = () => safeRouter.push(ScreenName.LabScreen);

function useIsLabOpen(): boolean {
  const container = useNavigationContainerRef();
  return useSyncExternalStore(
    (notify) => container.current?.addListener('state', notify) ?? (() => undefined),
    () => containsLabRoute(container.current?.getRootState()),
  );
}

/** The developers' way into the lab: can be dragged, and docked at the edge with a long press. */
export function LabFab() {
  const { top } = useSafeAreaInsets();
  const isLabOpen = useIsLabOpen();
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const contextX = useSharedValue(0);
  const contextY = useSharedValue(0);
  const rotation = useSharedValue(0);
  const isDocked = useSharedValue(0);

  const springTo = (x: number, y: number, degrees: number) => {
    'worklet';
    translateX.set(withSpring(x));
    translateY.set(withSpring(y));
    rotation.set(withSpring(degrees));
  };

  const drag = Gesture.Pan()
    .onStart(() => {
      contextX.set(translateX.get());
      contextY.set(translateY.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      if (isDocked.get()) return;
      translateX.set(contextX.get() + translationX);
      translateY.set(contextY.get() + translationY);
    });

  const longPress = Gesture.LongPress()
    .minDuration(LONG_PRESS_MS)
    .onStart(() => {
      isDocked.set(1);
      springTo(DOCK_TRANSLATE_X, 0, DOCK_ROTATION);
    });

  const tap = Gesture.Tap().onEnd(() => {
    if (isDocked.get()) {
      isDocked.set(0);
      springTo(0, 0, 0);
    } else {
      scheduleOnRN(openLab);
    }
  });

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: translateX.get() },
      { translateY: translateY.get() },
      { rotate: `${rotation.get()}deg` },
    ],
  }));

  if (!isLabEnabled() || isLabOpen) return null;
  return (
    <GestureDetector gesture={Gesture.Race(drag, longPress, tap)} touchAction="none">
      <Animated.View
        role="button"
        accessibilityLabel="실험실"
        style={[styles.button, { top: top + 44 }, place]}
      >
        <LabBtn size={SIZE} />
        <View style={styles.tag}>
          <Typography
            variant="caption2R"
            fontSize={9}
            lineHeight={12}
            color="white"
            numberOfLines={1}
          >
            {getUpdateChannelLabel()}
          </Typography>
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 8,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    zIndex: 9999,
    borderRadius: SIZE / 2,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  tag: {
    position: 'absolute',
    top: 36,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: MirvoColor.BlackOp80,
  },
});

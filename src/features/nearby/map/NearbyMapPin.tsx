import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getDistance } from '@/core/getDistance';
import { haptic } from '@/ui/haptics';
import { Illustration } from '@/ui/illustrations';

import type { HexListLoadingType } from '../data/useNearbyHexList';
import { NEARBY } from '../measures';
import { useNearby } from '../state/NearbyContext';

const { width, height, animationDuration } = NEARBY.pin;
const LIFTED = -20;
/** Metres around the user's own picture, which marks the middle of the map there. */
const OWN_GROUND = 100;

type NearbyMapPinProps = { hexListLoadingType?: HexListLoadingType; topOffset: number };

/** Marks the middle of the map. */
export function NearbyMapPin({ hexListLoadingType, topOffset }: NearbyMapPinProps) {
  const { isPinMoving, mapLocation, myLocation } = useNearby();
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (isPinMoving) {
      offset.set(
        withTiming(LIFTED, { duration: animationDuration.up, easing: Easing.out(Easing.ease) }),
      );
    } else {
      offset.set(
        withTiming(0, { duration: animationDuration.down, easing: Easing.ease }, (hasLanded) => {
          if (hasLanded) scheduleOnRN(haptic, 'impactLight');
        }),
      );
    }
  }, [isPinMoving, offset]);

  const distance = getDistance(
    mapLocation.latitude,
    mapLocation.longitude,
    myLocation.latitude,
    myLocation.longitude,
  );
  const isHidden = hexListLoadingType === 'default' || (distance <= OWN_GROUND && !isPinMoving);
  useEffect(() => {
    opacity.set(
      isHidden
        ? withTiming(0, {
            duration: animationDuration.fadeInOut,
            easing: Easing.out(Easing.exp),
          })
        : 1,
    );
  }, [isHidden, opacity]);

  const visibility = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const lift = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const liftedShadow = useAnimatedStyle(() => ({ opacity: offset.get() / LIFTED }));
  const restingShadow = useAnimatedStyle(() => ({ opacity: 1 - offset.get() / LIFTED }));

  return (
    <Animated.View aria-hidden style={[styles.pin, { top: topOffset - height }, visibility]}>
      <Animated.View style={[styles.shadow, liftedShadow]}>
        <Illustration type="ShadowUp" width={width} height={SHADOW_HEIGHT} />
      </Animated.View>
      <Animated.View style={[styles.shadow, restingShadow]}>
        <Illustration type="ShadowDown" width={width} height={SHADOW_HEIGHT} />
      </Animated.View>
      <Animated.View style={lift}>
        <Illustration type="Pin" width={width} height={height} />
      </Animated.View>
    </Animated.View>
  );
}

const SHADOW_HEIGHT = 10;

const styles = StyleSheet.create({
  pin: { position: 'absolute', alignSelf: 'center', width, height, pointerEvents: 'none' },
  shadow: { position: 'absolute', bottom: -1.7 },
});

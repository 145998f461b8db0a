import { Image } from 'expo-image';
import { useEffect, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { SLIDE_MS, type BannerQueue, type StagedBanner } from './bannerQueue';

/** Moves a banner of three lines out of sight. */
const SLIDE_DISTANCE = 120;
const SWIPE = 12;

function Banner({ staged, hide }: { staged: StagedBanner; hide: () => void }) {
  const { banner, isDown } = staged;
  const insets = useSafeAreaInsets();
  const distance = insets.top + SLIDE_DISTANCE;
  const offset = useSharedValue(-distance);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    offset.set(withTiming(isDown ? 0 : -distance, { duration: SLIDE_MS }));
  }, [isDown, offset, distance]);

  useEffect(() => {
    // Android and browsers read the text out by themselves, as it stands in a live region.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(banner.body);
  }, [banner]);

  const handlePress = () => {
    hide();
    banner.onPress?.();
  };
  const swipe = Gesture.Pan()
    .activeOffsetY([-SWIPE, SWIPE])
    .onUpdate(({ translationY }) => offset.set(Math.min(0, translationY)))
    .onEnd(({ translationY }) => {
      if (translationY < -SWIPE) scheduleOnRN(hide);
      else offset.set(withTiming(0));
    });

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View style={[styles.place, { top: insets.top + 8 }, slide]}>
        <Touchable label={banner.body} style={styles.banner} onPress={handlePress}>
          {Boolean(banner.iconPath) && (
            <Image aria-hidden source={banner.iconPath} contentFit="cover" style={styles.icon} />
          )}
          <Typography variant="body2Sb" numberOfLines={3} style={styles.text}>
            {banner.body}
          </Typography>
        </Touchable>
      </Animated.View>
    </GestureDetector>
  );
}

/** The notification card that slides down over the app. */
export function InternalNotificationBanner({ queue }: { queue: BannerQueue }) {
  const staged = useSyncExternalStore(queue.subscribe, queue.current, queue.current);
  return (
    <View style={styles.layer} aria-live="polite">
      {staged && <Banner key={staged.id} staged={staged} hide={queue.hide} />}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, height: 0, pointerEvents: 'box-none' },
  place: { position: 'absolute', left: 8, right: 8 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    padding: 12,
    borderRadius: 16,
    backgroundColor: MirvoColor.White,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.16)',
  },
  icon: { width: 40, height: 40, borderRadius: 20, backgroundColor: MirvoColor.Gray200 },
  text: { flex: 1 },
});

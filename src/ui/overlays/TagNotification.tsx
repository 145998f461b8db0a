import { useEffect, useSyncExternalStore } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { animate } from '@/platform/motion';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
import { MirvoColor } from '@/ui/tokens/colors';

import type { StagedToast, TagNotificationType, ToastStage } from './toastStage';
import { ANIMATION_DURATION } from './toastTimes';

const AREA_HEIGHT = 80;
const SLIDE_DISTANCE = 84;

const backgrounds: Record<TagNotificationType, string> = {
  accent: MirvoColor.MirvoPurple,
  positive: MirvoColor.NotiGreen,
  negative: MirvoColor.NotiRed,
  warn: MirvoColor.NotiRed,
};

function Toast({ toast, onPress }: { toast: StagedToast; onPress: () => void }) {
  const { option, isDown } = toast;
  const offset = useAnimatedValue(0);

  useEffect(() => {
    animate(offset, isDown ? SLIDE_DISTANCE : 0, { duration: ANIMATION_DURATION });
  }, [isDown, offset]);

  useEffect(() => {
    // Android and browsers read the text out by themselves, as it stands in a live region.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(option.message);
  }, [option]);

  return (
    <Animated.View style={[styles.toast, { transform: [{ translateY: offset }] }]}>
      <Touchable
        label={option.message}
        onPress={onPress}
        style={[styles.bubble, { backgroundColor: backgrounds[option.type] }]}
      >
        <Typography variant="buttonSb" color="white" align="center" numberOfLines={3}>
          {option.message}
        </Typography>
      </Touchable>
    </Animated.View>
  );
}

type TagNotificationProps = { stage: ToastStage; style?: StyleProp<ViewStyle> };

/** The one toast of the app, which slides down from the top of the screen. */
export function TagNotification({ stage, style }: TagNotificationProps) {
  const toast = useSyncExternalStore(stage.subscribe, stage.current, stage.current);
  return (
    <View style={[styles.strip, style]} aria-live="polite">
      {toast && (
        <View style={styles.area}>
          <Toast key={toast.id} toast={toast} onPress={stage.close} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 0, pointerEvents: 'box-none' },
  area: { height: AREA_HEIGHT, overflow: 'hidden', pointerEvents: 'box-none' },
  toast: { position: 'absolute', top: -AREA_HEIGHT, left: 8, right: 8 },
  bubble: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
});

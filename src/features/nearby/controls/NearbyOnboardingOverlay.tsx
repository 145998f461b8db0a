import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import fingerSwipe from '@/assets/animations/finger-swipe.json';
import { Animation } from '@/platform/animation';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { NEARBY } from '../measures';
import { FLOATING_BUTTON_SIZE } from './floatingButtonSize';
import { NearbyHotSpotBtn } from './NearbyHotSpotBtn';

const FADE_MS = 300;

const STEP_TEXTS = [
  '현재 위치와 다르다면\n자동 위치 업데이트를 켜주세요',
  '화면을 움직여\n주변 동네를 탐색해보세요',
  '주변 인기 동네에\n바로 갈 수 있어요',
] as const;

const GuideText = ({ children }: { children: string }) => (
  <Typography variant="bigBody1B" color="white" align="center">
    {children}
  </Typography>
);

/** Points to the preferences, where the setting is that the picture shows. */
const LocationStep = () => (
  <>
    <Illustration type="OnboardingGuideArrow" width={32} style={styles.preferenceArrow} />
    <View style={styles.preference}>
      <GuideText>{STEP_TEXTS[0]}</GuideText>
      <View style={styles.setting}>
        <Typography variant="bigBody3M">자동 위치 업데이트</Typography>
        <View style={styles.switch}>
          <View style={styles.thumb} />
        </View>
      </View>
    </View>
  </>
);

const MoveStep = () => (
  <View style={styles.move}>
    <Animation source={fingerSwipe} style={styles.finger} />
    <GuideText>{STEP_TEXTS[1]}</GuideText>
  </View>
);

const HotSpotStep = () => (
  <View style={styles.hotSpot}>
    <NearbyHotSpotBtn isOnboarding />
    <View style={styles.hotSpotText}>
      <GuideText>{STEP_TEXTS[2]}</GuideText>
      <Illustration type="OnboardingGuideArrow" width={32} style={styles.hotSpotArrow} />
    </View>
  </View>
);

const steps = [LocationStep, MoveStep, HotSpotStep];

type NearbyOnboardingOverlayProps = { handleCloseOnboardingGuide: () => void };

/** Explains the map in three steps; each tap leads on. */
export function NearbyOnboardingOverlay({
  handleCloseOnboardingGuide,
}: NearbyOnboardingOverlayProps) {
  const [step, setStep] = useState(0);
  const opacity = useSharedValue(0);
  /** Taps that follow too fast would skip a step unread. */
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE_MS }));
    return () => clearTimeout(resting.current);
  }, [opacity]);

  const handleNextStep = () => {
    if (resting.current !== undefined) return;
    const isLast = step === steps.length - 1;
    if (isLast) opacity.set(withTiming(0, { duration: FADE_MS }));
    else setStep(step + 1);
    resting.current = setTimeout(() => {
      resting.current = undefined;
      if (isLast) handleCloseOnboardingGuide();
    }, FADE_MS);
  };

  const Step = steps[step];
  return (
    <Animated.View style={[styles.overlay, fade]}>
      <View aria-hidden style={styles.content}>
        {Step && <Step />}
      </View>
      <Touchable
        label={STEP_TEXTS[step] ?? ''}
        onPress={handleNextStep}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const BUTTON_BOTTOM = NEARBY.bottomSheet.minHeight + 16;

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    backgroundColor: MirvoColor.BlackOp50,
  },
  content: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  preferenceArrow: { position: 'absolute', top: 10, right: 40 },
  preference: { position: 'absolute', top: 50, right: 30, alignItems: 'flex-end', gap: 16 },
  setting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 255,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
  switch: {
    alignItems: 'flex-end',
    width: 45,
    padding: 2,
    borderRadius: 13,
    backgroundColor: MirvoColor.MirvoLightPurple,
  },
  thumb: { width: 22, height: 22, borderRadius: 11, backgroundColor: MirvoColor.MirvoPurple },
  move: {
    position: 'absolute',
    bottom: BUTTON_BOTTOM + FLOATING_BUTTON_SIZE + 50,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 16,
  },
  finger: { width: 200, height: 100 },
  hotSpot: { position: 'absolute', bottom: BUTTON_BOTTOM, alignSelf: 'center' },
  hotSpotText: { position: 'absolute', bottom: 56, left: -80, alignItems: 'center', gap: 10 },
  hotSpotArrow: { transform: [{ scaleX: -1 }, { rotate: '180deg' }] },
});

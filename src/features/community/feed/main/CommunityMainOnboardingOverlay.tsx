import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useCountry } from '@/core/market';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { CommunityOnboardingImage, CommunityOnboardingImageJa } from '@/ui/icons';
import { FocusTrap } from '@/ui/overlays/FocusTrap';
import { MirvoColor } from '@/ui/tokens/colors';

const FADE = { duration: 300 };
const RISE = 20;

/** Greets those who see the community for the first time; a press anywhere ends it. */
export function CommunityMainOnboardingOverlay({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { selectByCountry } = useCountry();
  const isFocused = useIsFocused();
  const layer = useSharedValue(0);
  const content = useSharedValue(0);

  useEffect(() => {
    layer.set(withTiming(1, FADE));
    content.set(withDelay(FADE.duration, withTiming(1, FADE)));
  }, [layer, content]);

  const close = () => {
    content.set(withTiming(0, FADE));
    layer.set(
      withDelay(
        FADE.duration,
        withTiming(0, FADE, (isFinished) => {
          if (isFinished) scheduleOnRN(onClose);
        }),
      ),
    );
  };

  const layerStyle = useAnimatedStyle(() => ({ opacity: layer.get() }));
  const contentStyle = useAnimatedStyle(() => ({
    opacity: content.get(),
    transform: [{ translateY: RISE * (1 - content.get()) }],
  }));

  const message = t('순한맛 고민부터 은밀한 매운맛까지,\n모두 익명으로 나눠보세요.t');
  return (
    <FocusTrap isActive={isFocused} style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, layerStyle]}>
        <View style={styles.dim} />
        <Touchable label={message} style={styles.press} onPress={close}>
          <Animated.View style={[styles.content, contentStyle]}>
            <Typography variant="subtitleSb" color="white" align="center">
              {message}
            </Typography>
            <Image
              aria-hidden
              source={selectByCountry({
                KR: CommunityOnboardingImage,
                JP: CommunityOnboardingImageJa,
              })}
              contentFit="contain"
              style={{ width, height: 220 }}
            />
          </Animated.View>
        </Touchable>
      </Animated.View>
    </FocusTrap>
  );
}

const styles = StyleSheet.create({
  // Dark enough that the headings of the page can't be read between the white lines.
  dim: { ...StyleSheet.absoluteFill, backgroundColor: MirvoColor.Black, opacity: 0.94 },
  press: { flex: 1, justifyContent: 'center' },
  content: { alignItems: 'center', gap: 20 },
});

import { useState } from 'react';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { UpdateDownloadScreen } from '@/app/updates/UpdateDownloadScreen';
import { useUpdateGate } from '@/app/updates/useUpdateGate';
import { SplashContext } from '@/core/splash/useSplash';
import { useFonts } from '@/platform/fonts';
import { launchScreen } from '@/platform/launch-screen';
import { MirvoColor } from '@/ui/tokens/colors';
import { PretendardFont } from '@/ui/tokens/pretendardFont';

import { MirvoSplashView } from './MirvoSplashView';

/** Holds the app back until it can be drawn, then plays the splash over its first screen. */
export function SplashProvider({ children }: PropsWithChildren) {
  const [areFontsLoaded, fontError] = useFonts(PretendardFont);
  const { isDownloading, isDone, progress } = useUpdateGate();
  const [isOverlayPresent, setIsOverlayPresent] = useState(true);
  const [isSplashFinished, setIsSplashFinished] = useState(false);
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // Without its typeface the app is still usable.
  const canDrawTexts = areFontsLoaded || fontError !== null;
  if (!canDrawTexts || !isDone)
    return isDownloading ? <UpdateDownloadScreen progress={progress} /> : null;

  const removeOverlay = () => setIsOverlayPresent(false);
  const hideSplash = () => {
    const end = isSplashFinished ? 0 : 1;
    opacity.set(
      withDelay(
        200,
        withTiming(end, { duration: 300 }, (hasFinished) => {
          if (hasFinished) scheduleOnRN(removeOverlay);
        }),
      ),
    );
  };

  return (
    <SplashContext.Provider value={{ hideSplash, isSplashFinished }}>
      {children}
      {isOverlayPresent && (
        <Animated.View style={[styles.overlay, fade]}>
          <MirvoSplashView
            style={StyleSheet.absoluteFill}
            autoPlay
            loop={false}
            onLayout={() => setTimeout(launchScreen.hide, 100)}
            onAnimationFinish={() => setIsSplashFinished(true)}
          />
        </Animated.View>
      )}
    </SplashContext.Provider>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});

import { useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { UpdateDownloadScreen } from '@/app/updates/UpdateDownloadScreen';
import { useUpdateGate } from '@/app/updates/useUpdateGate';
import { SplashContext } from '@/core/splash/useSplash';
import { useFonts } from '@/platform/fonts';
import { launchScreen } from '@/platform/launch-screen';
import { animate } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
import { MirvoColor } from '@/ui/tokens/colors';
import { PretendardFont } from '@/ui/tokens/pretendardFont';

import { MirvoSplashView } from './MirvoSplashView';

/** Holds the app back until it can be drawn, then plays the splash over its first screen. */
export function SplashProvider({ children }: PropsWithChildren) {
  const [areFontsLoaded, fontError] = useFonts(PretendardFont);
  const { isDownloading, isDone, progress } = useUpdateGate();
  const [isOverlayPresent, setIsOverlayPresent] = useState(true);
  const [isSplashFinished, setIsSplashFinished] = useState(false);
  /** The first screen shows through already, and answers to the finger. */
  const [isFading, setIsFading] = useState(false);
  const opacity = useAnimatedValue(1);

  // Without its typeface the app is still usable.
  const canDrawTexts = areFontsLoaded || fontError !== null;
  if (!canDrawTexts || !isDone)
    return isDownloading ? <UpdateDownloadScreen progress={progress} /> : null;

  const hideSplash = () => {
    setIsFading(isSplashFinished);
    animate(opacity, isSplashFinished ? 0 : 1, {
      delay: 200,
      duration: 300,
      onEnd: () => setIsOverlayPresent(false),
    });
  };

  return (
    <SplashContext.Provider value={{ hideSplash, isSplashFinished }}>
      {children}
      {isOverlayPresent && (
        <Animated.View style={[styles.overlay, { opacity }, isFading && styles.untouchable]}>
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
  untouchable: { pointerEvents: 'none' },
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});

import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useCountry } from '@/core/market';
import { MirvoColor } from '@/ui/tokens/colors';

import { introPictures } from './introPictures';

const pause = 3500;
const crossfade = 1500;

/** The market's pictures, one fading into the next for as long as the view is there. */
export function IntroAnimation({ fadeInDuration = 0 }: { fadeInDuration?: number }) {
  const { country } = useCountry();
  const pictures = introPictures[country];
  const [turns, setTurns] = useState(0);
  const [isFirstLoaded, setFirstLoaded] = useState(false);
  const whole = useSharedValue(0);
  const lower = useSharedValue(1);

  useEffect(() => {
    whole.set(withTiming(1, { duration: fadeInDuration }));
  }, [whole, fadeInDuration]);

  useEffect(() => {
    const timer = setInterval(() => setTurns((count) => count + 1), pause);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    lower.set(withTiming(turns % 2 === 0 ? 1 : 0, { duration: crossfade }));
  }, [lower, turns]);

  const wholeStyle = useAnimatedStyle(() => ({ opacity: whole.get() }));
  const lowerStyle = useAnimatedStyle(() => ({ opacity: lower.get() }));
  const upperStyle = useAnimatedStyle(() => ({ opacity: 1 - lower.get() }));

  const [lowerPicture, upperPicture] = pictures[turns % pictures.length] ?? [];
  const next = pictures[(turns + 1) % pictures.length]?.[(turns + 1) % 2];
  return (
    <Animated.View style={[styles.stage, wholeStyle]}>
      {/* Loaded ahead, or the browser would fade to nothing; the first picture goes first. */}
      {isFirstLoaded && <Image source={next} style={styles.waiting} />}
      <Animated.View style={[styles.layer, lowerStyle]}>
        <Image
          source={lowerPicture}
          contentFit="cover"
          style={styles.layer}
          onLoadEnd={() => setFirstLoaded(true)}
        />
      </Animated.View>
      {turns > 0 && (
        <Animated.View style={[styles.layer, upperStyle]}>
          <Image source={upperPicture} contentFit="cover" style={styles.layer} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, backgroundColor: MirvoColor.Black },
  layer: StyleSheet.absoluteFill,
  waiting: { ...StyleSheet.absoluteFill, opacity: 0 },
});

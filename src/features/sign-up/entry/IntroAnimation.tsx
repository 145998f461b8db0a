import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useCountry } from '@/core/market';
import { animate } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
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
  const whole = useAnimatedValue(0);
  const lower = useAnimatedValue(1);

  useEffect(() => {
    animate(whole, 1, { duration: fadeInDuration });
  }, [whole, fadeInDuration]);

  useEffect(() => {
    const timer = setInterval(() => setTurns((count) => count + 1), pause);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    animate(lower, turns % 2 === 0 ? 1 : 0, { duration: crossfade });
  }, [lower, turns]);

  const upper = lower.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });

  const [lowerPicture, upperPicture] = pictures[turns % pictures.length] ?? [];
  const next = pictures[(turns + 1) % pictures.length]?.[(turns + 1) % 2];
  return (
    <Animated.View style={[styles.stage, { opacity: whole }]}>
      {/* Loaded ahead, or the browser would fade to nothing; the first picture goes first. */}
      {isFirstLoaded && <Image aria-hidden source={next} style={styles.waiting} />}
      <Animated.View style={[styles.layer, { opacity: lower }]}>
        <Image
          aria-hidden
          source={lowerPicture}
          contentFit="cover"
          style={styles.layer}
          onLoadEnd={() => setFirstLoaded(true)}
        />
      </Animated.View>
      {turns > 0 && (
        <Animated.View style={[styles.layer, { opacity: upper }]}>
          <Image aria-hidden source={upperPicture} contentFit="cover" style={styles.layer} />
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

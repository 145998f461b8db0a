import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Typography } from '@/ui/components/Typography';

const samples = [
  '🍗 동네 치킨집 문 닫았어요 ㅠㅠ',
  '🍜 미슐랭 맛집 10시 후에 대기 짧아요',
  '🎤 새로 생긴 동네 코노 깨끗해요',
  '🌃 여기 공원에서 보는 야경 이뻐요',
  '☕ 새로 생긴 카페 가보신 분?!',
];

const SAMPLE_MS = 3000;
const FADE_MS = 300;

/** Ideas that take turns in the empty field. Each time the field is emptied, the next one comes. */
export function TipSamples({ isShown }: { isShown: boolean }) {
  const [index, setIndex] = useState(0);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    if (!isShown) return undefined;
    let fadingIn: ReturnType<typeof setTimeout>;
    const showNext = () => {
      opacity.set(withTiming(0, { duration: FADE_MS }));
      fadingIn = setTimeout(() => {
        setIndex((shown) => (shown + 1) % samples.length);
        opacity.set(withTiming(1, { duration: FADE_MS }));
      }, FADE_MS);
    };
    showNext();
    const turns = setInterval(showNext, SAMPLE_MS);
    return () => {
      clearTimeout(fadingIn);
      clearInterval(turns);
    };
  }, [isShown, opacity]);

  if (!isShown) return null;
  return (
    <Animated.View aria-hidden style={[styles.samples, fade]}>
      <Typography variant="bigBody3M" color="black-op-20" numberOfLines={1}>
        {samples[index]}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  samples: { position: 'absolute', left: 16, right: 16, top: 12, pointerEvents: 'none' },
});

import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';
import { setStatusBar } from '@/platform/status-bar';

/** Beyond this pull the photo stretches no further. */
const MOST_PULL = 3000;

/** Where the card stands when the photo has passed the header: 0 at the top, 1 from there on. */
function getHeaderProgress(offset: number, heroHeight: number): number {
  'worklet';
  return interpolate(offset, [0, heroHeight], [0, 1], Extrapolation.CLAMP);
}

/**
 * Points before the photo's end. The name on the photo is gone before it would show through the header,
 * which says it from there on.
 */
const LAST_OF_CAPTION = 180;

/** Lets the photo fill the gap that a pull beyond the top opens. */
function getHeroStretch(offset: number, heroHeight: number) {
  'worklet';
  const pull = interpolate(offset, [-MOST_PULL, 0], [MOST_PULL, 0], Extrapolation.CLAMP);
  return { translateY: -pull / 2, scale: 1 + pull / heroHeight };
}

const setBarOverHero = (isOverHero: boolean) =>
  setStatusBar({ barStyle: { style: isOverHero ? 'light-content' : 'dark-content' } });

/** Turns the header from a shade over the photo into a white bar, and tells when the end is reached. */
export function useProfileCardHeaderFade({ onReachBottom }: { onReachBottom?: () => void } = {}) {
  const { width } = useWindowDimensions();
  const heroHeight = width / USER_PROFILE_IMAGE_ASPECT_RATIO;
  const offset = useSharedValue(0);
  const isOverHero = useSharedValue(true);
  const hasReachedBottom = useSharedValue(false);
  const reportBottom = () => onReachBottom?.();

  useFocusEffect(
    // Screens that have covered the card leave the bar in their own colours.
    useCallback(() => setBarOverHero(isOverHero.get()), [isOverHero]),
  );

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    offset.set(contentOffset.y);
    const isNowOverHero = contentOffset.y < heroHeight;
    if (isNowOverHero !== isOverHero.get()) {
      isOverHero.set(isNowOverHero);
      scheduleOnRN(setBarOverHero, isNowOverHero);
    }
    const isAtBottom = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    if (isAtBottom && !hasReachedBottom.get()) {
      hasReachedBottom.set(true);
      scheduleOnRN(reportBottom);
    }
  });

  const shownStyle = useAnimatedStyle(() => ({
    opacity: getHeaderProgress(offset.get(), heroHeight),
  }));
  const gradientStyle = useAnimatedStyle(() => ({
    opacity: 1 - getHeaderProgress(offset.get(), heroHeight),
  }));
  const captionStyle = useAnimatedStyle(() => ({
    opacity: 1 - getHeaderProgress(offset.get() - (heroHeight - LAST_OF_CAPTION - 60), 60),
  }));
  const titleStyle = useAnimatedStyle(() => ({
    opacity: getHeaderProgress(offset.get() - (heroHeight - LAST_OF_CAPTION), LAST_OF_CAPTION / 2),
  }));
  const imageStretchStyle = useAnimatedStyle(() => {
    const { translateY, scale } = getHeroStretch(offset.get(), heroHeight);
    return { transform: [{ translateY }, { scale }] };
  });

  return {
    onScroll,
    heroHeight,
    backgroundStyle: shownStyle,
    activeIconStyle: shownStyle,
    centerStyle: shownStyle,
    gradientStyle,
    titleStyle,
    hero: { imageStretchStyle, captionStyle },
  };
}

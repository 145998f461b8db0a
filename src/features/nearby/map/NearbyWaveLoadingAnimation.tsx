import { useEffect } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import waveLoading from '@/assets/animations/wave-loading.json';
import { useMyProfile } from '@/core/session';
import { Animation } from '@/platform/animation';
import { ProfileAvatar } from '@/ui/components/ProfileAvatar';

import { useNearby } from '../state/NearbyContext';
import { getTrianglePosition } from './getTrianglePosition';

const SIDE = Math.min(0.8 * Dimensions.get('window').width, 280);
const PICTURE = 36;
const MY_PICTURE = 72;

const FADE = { duration: 500, easing: Easing.inOut(Easing.ease) };
const FIRST_DELAY = 500;
const STAGGER = 400;
/** From the start of a round until all pictures leave together. */
const LEAVING_AT = 2000;

type Picture = { uri: string };

function PulsingPicture({ uri, index }: Picture & { index: number }) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const delay = FIRST_DELAY + index * STAGGER;
    opacity.set(
      withRepeat(
        withSequence(
          withDelay(delay, withTiming(1, FADE)),
          withDelay(LEAVING_AT - delay - FADE.duration, withTiming(0, FADE)),
        ),
        -1,
      ),
    );
  }, [index, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View
      style={[styles.picture, getTrianglePosition({ index, side: SIDE, size: PICTURE }), fade]}
    >
      <ProfileAvatar uri={uri} size={PICTURE} borderWidth={2} />
    </Animated.View>
  );
}

/** The first people around, one after the other. */
const AnimatedProfileImages = ({ pictures }: { pictures: Picture[] }) =>
  pictures
    .slice(0, 3)
    .map(({ uri }, index) => <PulsingPicture key={uri} uri={uri} index={index} />);

type NearbyWaveLoadingAnimationProps = {
  topOffset: number;
  loadingUserProfileImages: Picture[];
};

/** Looks around the user at the start of a visit. */
export function NearbyWaveLoadingAnimation({
  topOffset,
  loadingUserProfileImages,
}: NearbyWaveLoadingAnimationProps) {
  const { isMyLocationEqualToMapLocation } = useNearby();
  const { data: me } = useMyProfile();
  return (
    <View aria-hidden style={[styles.square, { top: topOffset - SIDE / 2 }]}>
      <Animation source={waveLoading} style={StyleSheet.absoluteFill} />
      {isMyLocationEqualToMapLocation && (
        <ProfileAvatar uri={me?.data.profile.images?.[0]?.path} size={MY_PICTURE} borderWidth={2} />
      )}
      <AnimatedProfileImages pictures={loadingUserProfileImages} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    pointerEvents: 'none',
  },
  picture: { position: 'absolute' },
});

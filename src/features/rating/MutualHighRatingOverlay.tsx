import { Image } from 'expo-image';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import highFive from '@/assets/animations/high-five.json';
import type { Gender } from '@/core/api/records/common';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { sleep } from '@/core/sleep';
import { Animation } from '@/platform/animation';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { haptic } from '@/ui/haptics';
import { MirvoColor } from '@/ui/tokens/colors';

import { SLIDE_ANIMATION_DURATION } from './frame/ratingFrame';
import { useMutualRatingPhoto } from './useMutualRatingPhoto';

export type OverlayHandle = { startAnimation: () => void };

type MutualHighRatingOverlayProps = {
  /** The card that leaves. */
  item?: RatingItem;
  myGender: Gender;
  onMoveRatingCard: (move: { direction: 'right'; isAutoSlide: boolean }) => void;
  ref?: Ref<OverlayHandle>;
};

/** Milliseconds. */
const FADE = 200;
const HIGH_FIVE = 510;
const TAP_WINDOW = 250;

/** How far below its place a thing is: before it comes, while it shows, and when it has dropped. */
const drop = { start: 50, shown: 80, end: 600 };

const easing = Easing.out(Easing.ease);
const fade = { duration: FADE, easing };

type Phase = 'hidden' | 'dimming' | 'playing' | 'open' | 'closing';

/** Celebrates that two people have rated each other up, and hands the other one's photo to the tab bar. */
export function MutualHighRatingOverlay({
  item,
  myGender,
  onMoveRatingCard,
  ref,
}: MutualHighRatingOverlayProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { setPhoto } = useMutualRatingPhoto();
  const [phase, setPhase] = useState<Phase>('hidden');
  const autoFinish = useRef<ReturnType<typeof setTimeout>>(undefined);
  const backdrop = useSharedValue(0);
  const player = useSharedValue(0);
  const message = useSharedValue(0);
  const messageDrop = useSharedValue(drop.start);
  const photoOpacity = useSharedValue(0);
  const photoDrop = useSharedValue(drop.start);

  const imageIndex = item?.ratingCardItems[item.currentIndex]?.image.index ?? 0;
  const photo = item?.profileImageUrls[imageIndex];

  const reset = () => {
    backdrop.set(0);
    player.set(0);
    message.set(0);
    messageDrop.set(drop.start);
    photoOpacity.set(0);
    photoDrop.set(drop.start);
  };

  const finish = async (isAutoSlide: boolean) => {
    clearTimeout(autoFinish.current);
    setPhase('closing');
    onMoveRatingCard({ direction: 'right', isAutoSlide });
    backdrop.set(withTiming(0, fade));
    message.set(withTiming(0, fade));
    photoDrop.set(withTiming(drop.end, { duration: SLIDE_ANIMATION_DURATION, easing }));
    await sleep(SLIDE_ANIMATION_DURATION);
    if (photo) setPhoto(photo);
    setPhase('hidden');
  };

  const play = async () => {
    reset();
    setPhase('dimming');
    backdrop.set(withTiming(1, fade));
    await sleep(FADE);
    setPhase('playing');
    player.set(1);
    haptic('notificationSuccess');
    await sleep(HIGH_FIVE);
    player.set(withTiming(0, fade));
    message.set(withTiming(1, fade));
    messageDrop.set(withTiming(drop.shown, fade));
    photoOpacity.set(withTiming(1, fade));
    photoDrop.set(withTiming(drop.shown, fade));
    await sleep(FADE);
    setPhase('open');
    autoFinish.current = setTimeout(() => void finish(true), TAP_WINDOW);
  };

  useImperativeHandle(ref, () => ({ startAnimation: () => void play() }));

  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdrop.get() }));
  const playerStyle = useAnimatedStyle(() => ({ opacity: player.get() }));
  const messageStyle = useAnimatedStyle(() => ({
    opacity: message.get(),
    transform: [{ translateY: messageDrop.get() }],
  }));
  const photoStyle = useAnimatedStyle(() => ({
    opacity: photoOpacity.get(),
    transform: [{ translateY: photoDrop.get() }],
  }));

  if (phase === 'hidden') return null;
  const text =
    myGender === 'M' ? t('상대방과 서로 호감이 있어요.t') : t('상대방이 나에게 관심 있어요.t');
  return (
    <View style={styles.overlay}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}>
        <Touchable
          label={text}
          onPress={() => phase === 'open' && void finish(false)}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[styles.layer, playerStyle]}>
        {phase !== 'dimming' && <Animation source={highFive} loop={false} style={styles.player} />}
      </Animated.View>
      <Animated.View style={[styles.layer, messageStyle]}>
        <Typography variant="bigBody1B" color="white" align="center">
          {text}
        </Typography>
      </Animated.View>
      <Animated.View style={[styles.photo, { top: 0.32 * height }, photoStyle]}>
        {photo ? <Image aria-hidden source={photo} style={styles.picture} /> : null}
      </Animated.View>
    </View>
  );
}

const PHOTO = 100;

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 3, overflow: 'hidden' },
  backdrop: { backgroundColor: MirvoColor.BlackOp60 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  player: { width: 400, height: 400 },
  photo: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  picture: {
    width: PHOTO,
    height: PHOTO,
    borderWidth: 4,
    borderRadius: PHOTO / 2,
    borderColor: MirvoColor.White,
  },
});

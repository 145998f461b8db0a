import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { storeKey } from '@/core/storage';
import { useMutualRatingPhoto } from '@/features/rating/useMutualRatingPhoto';
import { Tooltip } from '@/ui/components/Tooltip';
import { useTooltipVisibility } from '@/ui/hooks/useTooltipVisibility';
import { MirvoColor } from '@/ui/tokens/colors';

const photoSize = 36;
const fade = { duration: 100, easing: Easing.out(Easing.ease) };

/** After a mutual high rating: the other one's photo on the station tab, then a hint, the first time. */
export function MutualHighRating({ centre }: { centre: number }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { photo, setPhoto } = useMutualRatingPhoto();
  const { isShowTooltip, handleShowTooltip, handleHideTooltip } = useTooltipVisibility({
    tooltipStoreKey: storeKey.checkInterestedFriendsTooltipShown,
  });

  const finish = () => {
    setPhoto(null);
    // Without its memory the hint would show each time: better none.
    handleShowTooltip().catch(() => undefined);
  };

  return (
    <>
      {photo !== null && (
        <View style={[styles.photo, { left: centre - photoSize / 2, bottom: bottom + 6 }]}>
          <PassingPhoto key={photo} path={photo} onEnd={finish} />
        </View>
      )}
      <View
        pointerEvents="box-none"
        style={[styles.tooltip, { width, left: centre - width / 2, bottom: bottom + 60 }]}
      >
        <Tooltip
          visible={isShowTooltip}
          message={t('내게 호감있는 친구를 확인해보세요!.t')}
          direction="down"
          duration={500}
          delay={300}
          onPress={handleHideTooltip}
          style={styles.aboveTabs}
        />
      </View>
    </>
  );
}

function PassingPhoto({ path, onEnd }: { path: string; onEnd: () => void }) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const end = useEffectEvent(() => onEnd());
  useEffect(() => {
    const tellEnd = () => end();
    opacity.set(
      withSequence(
        withTiming(1, fade),
        withDelay(
          600,
          withTiming(0, fade, (hasFinished) => {
            if (hasFinished) scheduleOnRN(tellEnd);
          }),
        ),
      ),
    );
  }, [opacity]);

  return (
    <Animated.View style={style}>
      <Image aria-hidden source={path} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  photo: { position: 'absolute', pointerEvents: 'none' },
  picture: {
    width: photoSize,
    height: photoSize,
    borderRadius: photoSize / 2,
    borderWidth: 0.5,
    borderColor: MirvoColor.White,
  },
  tooltip: { position: 'absolute', alignItems: 'center' },
  // Its frame has no height: without this it would hang down over the tab that it points to.
  aboveTabs: { bottom: 0 },
});

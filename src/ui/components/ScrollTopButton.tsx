import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { ScrollTopBtnIcon } from '@/ui/icons';

import { Touchable } from './Touchable';

/** The button comes in while the list moves so many points further. */
const ENTRY = 100;
const FOLLOWS_MS = 50;
const RESTS_MS = 150;

type ScrollTopButtonProps = {
  /** How far the list has scrolled. */
  scrollY: SharedValue<number>;
  /** From where on the button comes. */
  triggerPoint: number;
  onPress: () => void;
  /** From the lower edge of what it floats over. */
  bottom?: number;
};

export function ScrollTopButton({
  scrollY,
  triggerPoint,
  onPress,
  bottom = 16,
}: ScrollTopButtonProps) {
  const { t } = useTranslation();
  const entry = useSharedValue(0);
  useAnimatedReaction(
    () =>
      interpolate(scrollY.get(), [triggerPoint, triggerPoint + ENTRY], [0, 1], Extrapolation.CLAMP),
    (reached) =>
      // A list that comes to rest on the way would leave it half below the edge.
      entry.set(
        withSequence(
          withTiming(reached, { duration: FOLLOWS_MS }),
          withDelay(RESTS_MS, withTiming(Math.round(reached))),
        ),
      ),
  );
  const place = useAnimatedStyle(() => {
    const shown = entry.get();
    return {
      opacity: shown,
      pointerEvents: shown > 0 ? 'auto' : 'none',
      transform: [{ translateY: ENTRY * (1 - shown) }],
    };
  });
  return (
    <Animated.View style={[styles.place, { bottom }, place]}>
      <Touchable label={t('맨 위로.t')} onPress={onPress}>
        <ScrollTopBtnIcon width={48} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: 8 } });

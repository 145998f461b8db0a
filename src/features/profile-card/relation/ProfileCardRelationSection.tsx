import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import type { RelationRecord } from '@/core/api/records/person';
import { useSession } from '@/core/session';
import { Animation } from '@/platform/animation';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { convertRelation } from './convertRelation';
import { relationAnimations, type RelationAnimation } from './relationAnimations';

/** The card has slid in by then. */
const ENTRANCE_DELAY_MS = 300;
const SMALL = 0.94;
const fade = { duration: 200, easing: Easing.out(Easing.quad) };
const pop = { duration: 320, easing: Easing.bezier(0.34, 1.56, 0.64, 1) };

type ProfileCardRelationSectionProps = {
  relation: RelationRecord | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Tells how the two people stand. Its small animation plays once, and again at each tap. */
export function ProfileCardRelationSection({
  relation,
  containerStyle,
}: ProfileCardRelationSectionProps) {
  const { gender, userId } = useSession();
  const { title, lottie } = convertRelation(relation, { gender, userId }) ?? {};
  const opacity = useSharedValue(0);
  const scale = useSharedValue(SMALL);
  /** A new number makes the player anew, at its first frame. */
  const [play, setPlay] = useState<{ number: number; lottie?: RelationAnimation }>({ number: 0 });

  const replayRelationBanner = ({ shouldFadeIn }: { shouldFadeIn: boolean }) => {
    if (shouldFadeIn) opacity.set(0);
    opacity.set(shouldFadeIn ? withTiming(1, fade) : 1);
    scale.set(SMALL);
    scale.set(withTiming(1, pop));
    setPlay(({ number }) => ({ number: number + 1, lottie }));
  };

  const enter = useEffectEvent(() => replayRelationBanner({ shouldFadeIn: true }));

  useEffect(() => {
    const timer = setTimeout(() => enter(), ENTRANCE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [lottie]);

  const rowStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));

  if (!title) return null;
  return (
    <Touchable
      label={title}
      onPress={() => replayRelationBanner({ shouldFadeIn: false })}
      style={containerStyle}
    >
      <Animated.View style={[styles.row, rowStyle]}>
        {lottie !== undefined && (
          <Animation
            key={`${lottie}-${play.number}`}
            source={relationAnimations[lottie]}
            autoPlay={play.lottie === lottie}
            loop={false}
            style={styles.player}
          />
        )}
        <Typography variant="body2Sb" color="mirvo-purple" style={styles.title}>
          {title}
        </Typography>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    transformOrigin: 'left center',
  },
  player: { width: 20, height: 20 },
  title: { flexShrink: 1 },
});

import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { CARD_LIFE_HOURS } from '../data/cardListCache';
import { calculateTimeAfterHours } from '../state/calculateTimeAfterHours';
import { getCountdownText } from './countdownText';

type NearbyBottomSheetListHeaderProps = {
  title: string;
  /** When the people were chosen. New ones need a new header. */
  createdAt?: string;
  handleToggleReloadCardListBtn: (isShown: boolean) => void;
};

const secondsLeft = (createdAt?: string) =>
  createdAt === undefined ? 0 : calculateTimeAfterHours(createdAt, CARD_LIFE_HOURS);

/** Whose people these are and for how long; once that is over, they can be loaded anew. */
export function NearbyBottomSheetListHeader({
  title,
  createdAt,
  handleToggleReloadCardListBtn,
}: NearbyBottomSheetListHeaderProps) {
  const [remaining, setRemaining] = useState(() => secondsLeft(createdAt));
  const toggleReload = useEffectEvent(handleToggleReloadCardListBtn);

  useEffect(() => {
    const ticking = setInterval(() => {
      const seconds = secondsLeft(createdAt);
      setRemaining(seconds);
      if (seconds > 0) return;
      clearInterval(ticking);
      toggleReload(true);
    }, 1000);
    return () => {
      clearInterval(ticking);
      // Whoever comes next, or nobody, isn't over yet.
      toggleReload(false);
    };
  }, [createdAt]);

  return (
    <View style={styles.header}>
      <Typography variant="subtitleSb" role="heading" numberOfLines={1}>
        {title}
      </Typography>
      <Typography variant="body3M" color="black-op-40" style={styles.countdown}>
        {getCountdownText(remaining)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 4,
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 12,
    backgroundColor: MirvoColor.White,
  },
  // Digits of one width, so that the line doesn't tremble from second to second.
  countdown: { fontVariant: ['tabular-nums'] },
});

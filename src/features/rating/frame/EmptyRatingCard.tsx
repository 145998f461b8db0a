import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { getErrorType } from '@/core/api';
import { envConfig } from '@/core/config/envConfig';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { DeckMessage } from './DeckMessage';
import { formatCountdown } from './formatCountdown';

type EmptyRatingCardProps = {
  /** When a man's next round begins, as the server writes it. */
  date: string | null;
  ratingError: Error | null;
  onResetRatingCards: () => void;
};

const OVER = '00:00:00';

/** Shown when nothing tells how long the wait is. */
const usualWait = () => (envConfig.IS_LOCAL ? '00:01:00' : '00:60:00');

function useCountdown(date: string | null): string | undefined {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (date === null) return undefined;
    const ticker = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticker);
  }, [date]);
  return date === null ? undefined : formatCountdown(date, now);
}

const openSentUps = () => safeRouter.navigate(ScreenName.StationSentTopTabScreen);

/** Everybody has been rated: tells when there is somebody again. */
export function EmptyRatingCard({ date, ratingError, onResetRatingCards }: EmptyRatingCardProps) {
  const { t } = useTranslation();
  const countdown = useCountdown(date);
  const toSentUps = { label: t('내가 업한 친구 보러가기.t'), onPress: openSentUps };

  const selectState = () => {
    if (getErrorType(ratingError) === 'not_found_error') {
      return {
        face: 'GraySurprisedFaceLesserPanda',
        description: t('지금은 소개할 친구가 없어요.t'),
        button: toSentUps,
      } as const;
    }
    if (ratingError) {
      return {
        face: 'GraySurprisedFaceLesserPanda',
        description: t('잠시 후 다시 시도해주세요.t'),
        button: { label: t('다시 시도.t'), onPress: onResetRatingCards },
      } as const;
    }
    if (countdown === OVER) {
      return {
        face: 'ColorFaceLesserPanda',
        description: t('새 친구를 소개해 드릴게요.t'),
        button: { label: t('친구 소개받기.t'), onPress: onResetRatingCards },
      } as const;
    }
    return {
      face: 'GrayFaceLesserPanda',
      description: `${t('다음 소개까지.t')} ${countdown ?? usualWait()}`,
      button: toSentUps,
    } as const;
  };

  const { face, description, button } = selectState();
  return (
    <DeckMessage backgroundColor={MirvoColor.White}>
      <Illustration type={face} width={100} height={100} />
      <Typography variant="bigBody3M" color="black-op-40" align="center" style={styles.description}>
        {description}
      </Typography>
      <MirvoButton onPress={button.onPress}>{button.label}</MirvoButton>
    </DeckMessage>
  );
}

const styles = StyleSheet.create({
  description: { marginVertical: 20, fontVariant: ['tabular-nums'] },
});

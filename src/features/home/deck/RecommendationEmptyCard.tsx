import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { getRemainHour } from './getRemainHour';

const MINUTE = 60_000;

function useRemainHour() {
  const [hours, setHours] = useState(getRemainHour);
  useEffect(() => {
    const timer = setInterval(() => setHours(getRemainHour()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return hours;
}

/** All cards of the day are dealt with: says when there will be new ones. */
export function RecommendationEmptyCard({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { t } = useTranslation();
  const hours = useRemainHour();
  return (
    <View style={[styles.card, containerStyle]}>
      <Illustration type="GrayFaceLesserPanda" width={60} height={60} />
      <Typography variant="subtitleSb" align="center" style={styles.title}>
        {t('이번 추천을 완료했어요.t')}
      </Typography>
      <Typography variant="body3M" color="black-op-40" align="center">
        {t('다음 추천까지 {{value}}시간 남았어요.t', { value: hours })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 220,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
  title: { marginTop: 12, marginBottom: 4 },
});

import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';

import { MbtiPurityDoughnut, type MbtiPurity } from './MbtiPurityDoughnut';

/** How much of the user is the main type, and how much the sub type. */
export function MbtiChemiGraph(shares: MbtiPurity) {
  const { t } = useTranslation();
  const { mbti, subMbti, purity } = shares;
  return (
    <View style={styles.block}>
      <Typography
        variant="titleB"
        fontSize={24}
        letterSpacing={-0.25}
        align="center"
        role="heading"
        style={styles.title}
      >
        {purity < 100
          ? t('본캐는 {{mbti}}, 부캐는 {{subMbti}}.t', { mbti, subMbti })
          : t('본캐는 {{mbti}}, 부캐도 {{mbti}}.t', { mbti })}
      </Typography>
      <MbtiPurityDoughnut {...shares} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 24, marginTop: 48, paddingHorizontal: 16 },
  title: { textTransform: 'uppercase' },
});

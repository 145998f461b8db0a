import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

/** Sends users without tags to the place where they add some. */
export function ExploreCoverView({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <Illustration type="SearchLesserPandaColor" width={200} height={200} />
      <Typography variant="bigBody1B" align="center" style={styles.title}>
        {t('궁합 딱 맞는 친구를 찾고 싶다면?.t')}
      </Typography>
      <Typography variant="body3M" color="black-op-40" align="center" style={styles.description}>
        {t('프로필에 나의 관심사를 등록해주세요.t')}
      </Typography>
      <MirvoButton onPress={onPress}>{t('등록하러 가기.t')}</MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.White,
  },
  title: { marginTop: 12 },
  description: { marginTop: 4, marginBottom: 20 },
});

import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { useSetting } from '@/ui/hooks/useSetting';
import { Illustration } from '@/ui/illustrations';
import { useTagNotification } from '@/ui/overlays';

/** Stands in place of the cards for who has switched them off. */
export function ProfileRecommendView() {
  const { t } = useTranslation();
  const { updateSetting } = useSetting();
  const { open } = useTagNotification();

  const switchOn = async () => {
    try {
      await updateSetting({ type: 'isIntroduceActive', value: true });
    } catch {
      // The settings have explained it, and this view stands again.
      return;
    }
    open({ type: 'positive', message: t('프로필 추천이 활성화되었어요.t') });
    userEvent.log('request_silent_mode', { source: 'home_main', context: true }, [
      UserEventTarget.AMPLITUDE,
    ]);
  };

  return (
    <View style={styles.column}>
      <Illustration type="SearchLesserPanda" width={200} height={200} />
      <Typography variant="subtitleSb" align="center" style={styles.title}>
        {t('케미가 좋은 친구를 만나보세요.t')}
      </Typography>
      <Typography variant="body3M" color="black-op-40" align="center" style={styles.text}>
        {t('추천을 활성화하면\n회원님과 잘 맞는 친구들을 추천해드려요.t')}
      </Typography>
      <MirvoButton onPress={() => void switchOn()}>{t('프로필 추천 활성화.t')}</MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  title: { marginTop: 16, marginBottom: 8 },
  text: { marginBottom: 20 },
});

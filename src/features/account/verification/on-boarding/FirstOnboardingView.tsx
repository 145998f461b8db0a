import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { CustomButton } from '@/ui/components/CustomButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { getDataYear } from '../../dataYear';
import { OnboardingPage } from './OnboardingPage';

const MINUTES = 1;
const MORE_MATCHES_PERCENT = 52.6;

/** Why users should show who they are. */
export function FirstOnboardingView({ onPressNext }: { onPressNext: () => void }) {
  const { t } = useTranslation();
  const reasons = [
    t('인증이 된 상대와 대화 가능.t'),
    t('프로필에 본인 인증 배지 표시.t'),
    t('{{value}}% 더 높은 매칭률.t', { value: MORE_MATCHES_PERCENT }),
  ];
  return (
    <OnboardingPage
      title={t('안전한 톨반 이용을 위해\n본인 인증을 진행해 주세요.t')}
      subtitle={t('최대 {{value}}분 소요됩니다.t', { value: MINUTES })}
      buttons={
        <>
          <MirvoButton size="large" onPress={onPressNext}>
            {t('본인 인증.t')}
          </MirvoButton>
          <CustomButton
            size="large"
            style={styles.quietButton}
            onPress={() => safeRouter.navigate(ScreenName.EditProfileImageScreen)}
          >
            {t('프로필 사진 수정.t')}
          </CustomButton>
          <Typography variant="caption1M" color="black-op-40" align="center">
            {t('첫 번째 사진에 얼굴이 없으면 인증이 불가하므로, 먼저 수정해주세요.t')}
          </Typography>
        </>
      }
    >
      <View style={styles.picture}>
        <Illustration type="VerifiedLesserPanda" width={135} height={105} />
      </View>
      <View style={styles.box}>
        <Typography variant="body1B">{t('왜 필요한가요?.t')}</Typography>
        {reasons.map((reason) => (
          <View key={reason} style={styles.reason}>
            <Icon name="CheckOutlined" size={20} color={MirvoColor.NotiGreen} />
            <Typography variant="body3M" style={styles.reasonText}>
              {reason}
            </Typography>
          </View>
        ))}
      </View>
      <Typography variant="caption1M" color="black-op-40">
        {t('{{value}} 데이터 기준, 개인차 있음.t', { value: getDataYear() })}
      </Typography>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  box: { gap: 10, padding: 16, borderRadius: 12, backgroundColor: MirvoColor.Gray200 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  reasonText: { flexShrink: 1 },
  quietButton: { backgroundColor: MirvoColor.Gray200 },
});

import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { CustomButton } from '@/ui/components/CustomButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';

import { quietButtonText } from '../quietButtonText';
import { useDeleteAccountPending } from './useDeleteAccountPending';

/** What a user finds who signs in while the account waits for its deletion. */
export function DeleteAccountPendingScreen() {
  const { t } = useTranslation();
  const { days, goBack, performCancelDeleteAccount } = useDeleteAccountPending();
  return (
    <StackNavigationView
      title={t('계정 삭제.t')}
      backButtonType="close"
      onPressBack={() => void goBack()}
    >
      <CommonSafeAreaView edges={['bottom']}>
        <View style={styles.body}>
          <Illustration type="GrayCryingLesserPanda" width={100} />
          <Typography variant="titleB" align="center" role="heading">
            {t('회원님의 계정은\n{{days}}일 후 삭제 됩니다.t', { days })}
          </Typography>
          <Typography variant="bigBody3M" color="black-op-40" align="center">
            {t('지금 취소하면 구매한 비스킷과 데이터를\n모두 유지한 채 다시 이용할 수 있어요.t')}
          </Typography>
        </View>
        <View style={styles.buttons}>
          <MirvoButton size="large" onPress={performCancelDeleteAccount}>
            {t('삭제 취소하기.t')}
          </MirvoButton>
          <CustomButton size="large" textStyle={quietButtonText} onPress={goBack}>
            {t('돌아가기.t')}
          </CustomButton>
        </View>
      </CommonSafeAreaView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  buttons: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
});

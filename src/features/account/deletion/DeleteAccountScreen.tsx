import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { TextButton } from '@/ui/components/TextButton';
import { Typography } from '@/ui/components/Typography';
import { useSetting } from '@/ui/hooks/useSetting';
import { Illustration } from '@/ui/illustrations';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { DeletionReason } from './DeletionReason';
import { useDeleteAccountAction } from './useDeleteAccountAction';

/** Switches off recommendations and notifications; the account stays as it is. */
function useDeactivation() {
  const { t } = useTranslation();
  const { updateSetting, refetchSetting } = useSetting();
  const { open } = useBottomSheet();
  const [isDeactivating, setIsDeactivating] = useState(false);

  const confirm = () => {
    // The sheet goes down first.
    setTimeout(() => safeRouter.dismissTo(ScreenName.HomeTabScreen), 200);
    return true;
  };

  const deactivate = async () => {
    setIsDeactivating(true);
    try {
      await updateSetting({ type: 'notificationOff', value: false });
    } catch {
      // Already explained.
      return;
    } finally {
      setIsDeactivating(false);
    }
    void refetchSetting();
    open({
      title: t('프로필 추천 및 알림이\n비활성화됐어요.t'),
      description: t('설정에서 다시 활성화할 수 있어요.t'),
      primaryButton: { label: t('확인.t'), onPress: confirm },
    });
    userEvent.log('request_silent_mode', { source: 'request_out', context: false }, [
      UserEventTarget.AMPLITUDE,
    ]);
  };

  return { isDeactivating, deactivate };
}

/** Offers a pause to who came to delete the account. */
export function DeleteAccountScreen() {
  const { t } = useTranslation();
  const { open, close } = useBottomSheet();
  const { deleteAccount } = useDeleteAccountAction();
  const { isDeactivating, deactivate } = useDeactivation();

  const askForReason = () =>
    open({
      title: t('톨반을 떠나려는 이유를\n알려주세요.t'),
      Body1Component: (
        <DeletionReason
          close={close}
          onPrimaryAction={(reason) =>
            deleteAccount({ deleteContext: reason, eventContext: 'request_out_page' })
          }
        />
      ),
    });

  return (
    <StackNavigationView title={t('계정 삭제.t')} backButtonType="close">
      <CommonSafeAreaView edges={['bottom']}>
        <ScrollView contentContainerStyle={styles.texts}>
          <Illustration type="DeleteAccountLesserPanda" style={styles.picture} />
          <Typography variant="titleB" align="center" role="heading">
            {t('잠시 쉬어가는 건 어떨까요?.t')}
          </Typography>
          <Typography variant="bigBody3M" color="black-op-40" align="center">
            {t(
              '계정을 비활성화하면 내 계정이\n다른 회원님께 더 이상 노출되지 않아요\n계정을 삭제하면 7일간 재가입이 불가하며\n구매한 비스킷과 모든 데이터가 삭제됩니다.t',
            )}
          </Typography>
        </ScrollView>
        <View style={styles.buttons}>
          <MirvoButton size="large" loadingIndicatorVisible={isDeactivating} onPress={deactivate}>
            {t('계정 비활성화하기.t')}
          </MirvoButton>
          <TextButton size="large" textStyle={styles.quiet} onPress={askForReason}>
            {t('계정 삭제#버튼.t')}
          </TextButton>
        </View>
      </CommonSafeAreaView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 16, paddingBottom: 24 },
  picture: { width: '100%', height: 140, marginBottom: 16 },
  buttons: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 },
  quiet: { fontSize: 14, lineHeight: 18, color: MirvoColor.BlackOp40 },
});

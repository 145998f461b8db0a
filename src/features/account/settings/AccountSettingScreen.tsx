import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet } from 'react-native';

import type { AccountSetting } from '@/core/api/records/setting';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAccountSettingRepository, useSession } from '@/core/session';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { QueryView } from '@/ui/components/QueryView';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Icon } from '@/ui/icons/Icon';

import { useCopyUserId } from '../useCopyUserId';
import { AccountInfoRow } from './AccountInfoRow';
import { useDeveloperAlerts } from './useDeveloperAlerts';
import { usePushTokenRefresh } from './usePushTokenRefresh';
import { useRestorePurchases } from './useRestorePurchases';

export function AccountSettingScreen() {
  const { t } = useTranslation();
  const { hasSigninUserSession } = useSession();
  const { query } = useAccountSettingRepository({ enabled: hasSigninUserSession });
  const copyUserId = useCopyUserId();
  const restorePurchases = useRestorePurchases();
  const refreshPushToken = usePushTokenRefresh();
  const { showExperiments, showMarket } = useDeveloperAlerts();

  const drawAccount = (setting?: AccountSetting) => (
    <>
      <AccountInfoRow
        title={t('아이디.t')}
        content={setting?.userId}
        contentIcon={<Icon name="CopyOutlined" size={16} />}
        onTitleLongPress={showExperiments}
        onContentPress={() => void copyUserId(String(setting?.userId ?? ''))}
      />
      <AccountInfoRow title={t('전화번호.t')} content={setting?.phoneNumber} />
      <AccountInfoRow
        title={t('이메일.t')}
        content={setting?.email}
        onTitleLongPress={() => void showMarket()}
      />
    </>
  );

  return (
    <StackNavigationView title={t('계정 설정.t')}>
      <CommonSafeAreaView edges={['bottom']}>
        <ScrollView contentContainerStyle={styles.rows}>
          <QueryView query={query} skeleton={drawAccount()}>
            {drawAccount}
          </QueryView>
          <AccountInfoRow
            title={t('구매 내역 복구.t')}
            containerStyle={styles.apart}
            onTitlePress={() => void restorePurchases()}
          />
          <AccountInfoRow
            title={t('계정 삭제.t')}
            onTitlePress={() => safeRouter.navigate(ScreenName.DeleteAccountScreen)}
          />
        </ScrollView>
        <Pressable
          tabIndex={-1}
          accessible={false}
          style={styles.hidden}
          testID="push-token-refresh"
          onPress={refreshPushToken}
        />
      </CommonSafeAreaView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 8 },
  apart: { marginTop: 22 },
  hidden: { height: 44 },
});

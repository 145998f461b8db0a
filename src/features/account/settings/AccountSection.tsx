import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { MirvoCell } from '@/ui/components/MirvoCell';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { useBottomSheet } from '@/ui/sheets';

import { SettingSectionHeader } from './SettingSectionHeader';

export function AccountSection() {
  const { t } = useTranslation();
  const { isSubscriptionAvailable, revokeSession } = useSession();
  const { open } = useBottomSheet();

  const askToSignOut = () =>
    open({
      title: t('로그아웃 하시겠어요?.t'),
      primaryButton: {
        label: t('로그아웃.t'),
        onPress: async () => {
          await revokeSession();
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });

  return (
    <>
      <SettingSectionHeader title={t('계정.t')} />
      {isSubscriptionAvailable && (
        <NavigationCell
          title={t('정기 구독.t')}
          onPress={() => safeRouter.navigate(ScreenName.SubscriptionScreen)}
        />
      )}
      <NavigationCell
        title={t('계정 설정.t')}
        onPress={() => safeRouter.navigate(ScreenName.AccountSettingScreen)}
      />
      <MirvoCell title={t('로그아웃.t')} onPress={askToSignOut} />
    </>
  );
}

import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { NotificationPermissionGuideCard } from '@/ui/components/NotificationPermissionGuideCard';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { useSetting } from '@/ui/hooks/useSetting';

import { wantsNotifications } from './settingRules';
import { useNotificationSettingItems } from './useNotificationSettingItems';

export function NotificationPermissionGuideCardSetting() {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();
  const { setting } = useSetting();
  const items = Object.values(useNotificationSettingItems()).flat();
  const { isAgreeNotificationPermission: isAllowed, refetchMessagingPermission } =
    useMessagingPermission();

  useAppForegroundBackground({ onForeground: () => void refetchMessagingPermission() });
  useEffect(() => {
    userEvent.putUserProperties({ is_agree_notification_permission: isAllowed });
  }, [isAllowed]);

  return (
    <NotificationPermissionGuideCard
      isShow={!isAllowed && wantsNotifications(setting, items)}
      title={t('알림이 비활성화되어 있어요.t')}
      message={t('실시간 서비스 이용에 필수적이니 알림을 꼭 허용해주세요.t')}
      ctaButtonTitle={t('알림 설정.t')}
      onPressCtaButton={() => void openSettings()}
    />
  );
}

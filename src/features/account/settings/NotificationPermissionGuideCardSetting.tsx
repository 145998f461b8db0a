import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { NotificationPermissionGuideCard } from '@/ui/components/NotificationPermissionGuideCard';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { useSetting } from '@/ui/hooks/useSetting';

import { useNotificationSettingItems } from './useNotificationSettingItems';

/** Whether the user has at least one of the notifications switched on that the system holds back. */
function useWantsNotifications(): boolean {
  const { setting } = useSetting();
  const items = useNotificationSettingItems();
  return Object.values(items)
    .flat()
    .some(({ type }) => Boolean(setting?.[type]));
}

export function NotificationPermissionGuideCardSetting() {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();
  const wantsNotifications = useWantsNotifications();
  const { isAgreeNotificationPermission: isAllowed, refetchMessagingPermission } =
    useMessagingPermission();

  useAppForegroundBackground({ onForeground: () => void refetchMessagingPermission() });
  useEffect(() => {
    userEvent.putUserProperties({ is_agree_notification_permission: isAllowed });
  }, [isAllowed]);

  return (
    <NotificationPermissionGuideCard
      isShow={!isAllowed && wantsNotifications}
      title={t('알림이 비활성화되어 있어요.t')}
      message={t('실시간 서비스 이용에 필수적이니 알림을 꼭 허용해주세요.t')}
      ctaButtonTitle={t('알림 설정.t')}
      onPressCtaButton={() => void openSettings()}
    />
  );
}

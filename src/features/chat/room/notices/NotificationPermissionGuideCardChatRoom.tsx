import { useTranslation } from 'react-i18next';

import { NotificationPermissionGuideCard } from '@/ui/components/NotificationPermissionGuideCard';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';

import { usePermissionCard } from './usePermissionCard';

/** Asks to switch notifications on. */
export function NotificationPermissionGuideCardChatRoom() {
  const { t } = useTranslation();
  const openSettings = useOpenSettings();
  const { isShow, close } = usePermissionCard();
  return (
    <NotificationPermissionGuideCard
      isShow={isShow}
      title={t('알림을 활성화해주세요.t')}
      message={t('메시지를 빠르게 확인할 수 있어요.t')}
      ctaButtonTitle={t('알림 활성화.t')}
      onPressCtaButton={openSettings}
      onClose={close}
    />
  );
}

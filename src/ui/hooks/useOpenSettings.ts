import { useTranslation } from 'react-i18next';

import { deviceLinking } from '@/platform/linking';
import { useTagNotification } from '@/ui/overlays';

/** Opens the app's page in the system settings; says where they are when it can't, as in a browser. */
export function useOpenSettings() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  return async () => {
    if (await deviceLinking.openAppSettings()) return;
    open({ type: 'warn', message: t('브라우저의 사이트 설정에서 권한을 바꿀 수 있어요.t') });
  };
}

import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { watchConnectivity } from '@/platform/connectivity';
import { useTagNotification } from '@/ui/overlays';

export function useNetworkMonitor() {
  const { t } = useTranslation();
  const { open } = useTagNotification();

  const tellLoss = useEffectEvent((isConnected: boolean) => {
    if (!isConnected) open({ type: 'negative', message: t('네트워크 연결 상태를 확인해주세요.t') });
  });

  useEffect(() => watchConnectivity((isConnected) => tellLoss(isConnected)), []);
}

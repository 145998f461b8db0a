import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useDataSource } from '@/core/api';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { getStoredString, removeStored, storeKey } from '@/core/storage';
import { useTagNotification } from '@/ui/overlays';
import { getCommonI18nTexts } from '@/ui/hooks/getCommonI18nTexts';

import { useLiquidIdentityVerification } from './useLiquidIdentityVerification';

/** Reports a finished identity check that the app hasn't told the server about yet. */
export function useLiquidIdentityVerificationSync() {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const { open } = useTagNotification();
  const { refetchIdentityVerification } = useLiquidIdentityVerification();

  const sync = async () => {
    const applicantId = await getStoredString(storeKey.liquidEkycApplicantId);
    if (applicantId) {
      try {
        await apiClient.auth.postIdentityVerification({ applicantId });
        await removeStored(storeKey.liquidEkycApplicantId);
        open({ type: 'positive', message: t('24시간 내 인증 결과를 알려드릴게요.t') });
      } catch {
        open({ type: 'warn', message: getCommonI18nTexts().fallbackErrorText });
      }
    }
    await refetchIdentityVerification();
  };
  // An unreadable store leaves the check for the next return to the app.
  const syncNow = () => void sync().catch(() => undefined);

  const syncAtStart = useEffectEvent(syncNow);
  useEffect(() => syncAtStart(), []);
  useAppForegroundBackground({ onForeground: syncNow });
}

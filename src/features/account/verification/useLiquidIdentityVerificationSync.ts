import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { getErrorType, useDataSource } from '@/core/api';
import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { getStoredString, removeStored, storeKey } from '@/core/storage';
import { useTagNotification } from '@/ui/overlays';

import { useLiquidIdentityVerification } from './useLiquidIdentityVerification';

/**
 * The server has heard of the check before, and would say so at each return to the app. One that it doesn't
 * know yet may still be under way: users also come back to the app before they have finished it.
 */
const settledErrors: readonly (string | undefined)[] = ['already_done_error', 'duplicate_error'];

/** Tells the server of the identity check that the user has just made outside the app. */
export function useLiquidIdentityVerificationSync() {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const { open } = useTagNotification();
  const { refetchIdentityVerification } = useLiquidIdentityVerification({ enabled: true });
  const isHandingIn = useRef(false);

  const handIn = async () => {
    const applicantId = await getStoredString(storeKey.liquidEkycApplicantId);
    if (!applicantId) return;
    await apiClient.auth.postIdentityVerification({ applicantId });
    await removeStored(storeKey.liquidEkycApplicantId);
    open({ type: 'positive', message: t('24시간 내 인증 결과를 알려드릴게요.t') });
  };

  const sync = async () => {
    // The app may come back again while the server is still being told.
    if (isHandingIn.current) return;
    isHandingIn.current = true;
    try {
      await handIn();
    } catch (error) {
      if (settledErrors.includes(getErrorType(error))) {
        await removeStored(storeKey.liquidEkycApplicantId).catch(() => undefined);
      } else open({ type: 'warn', message: getCommonI18nTexts().fallbackErrorText });
    }
    isHandingIn.current = false;
    await refetchIdentityVerification();
  };

  const syncAtStart = useEffectEvent(() => void sync());
  useEffect(() => syncAtStart(), []);
  useAppForegroundBackground({ onForeground: () => void sync() });
}

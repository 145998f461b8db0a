import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import {
  useLiquidIdentityVerification,
  useLiquidIdentityVerificationCheck,
} from '@/features/account/verification';

/**
 * Lets in who has shown who they are; everybody else is sent back, and told how it stands with that.
 * Whom a notification has just started the app for waits until the server has answered.
 */
export function useIdentityGate(): 'open' | 'waiting' | 'closed' {
  const { t } = useTranslation();
  const { identityVerificationState, isIdentityVerified, refetchIdentityVerification } =
    useLiquidIdentityVerification();
  const { checkIdentityVerification } = useLiquidIdentityVerificationCheck();
  const isKnown = identityVerificationState !== undefined;

  const turnAway = useEffectEvent(() => {
    safeRouter.backOrHome();
    void checkIdentityVerification({
      processingTitle: `${t('안전한 대화를 위해.t')}\n${t('인증 정보를 확인 중이에요.t')}`,
    });
  });
  const ask = useEffectEvent(refetchIdentityVerification);

  useEffect(() => {
    if (isIdentityVerified) return undefined;
    if (isKnown) {
      turnAway();
      return undefined;
    }
    let isCurrent = true;
    void ask().then((answer) => {
      if (isCurrent && answer === undefined) turnAway();
    });
    return () => {
      isCurrent = false;
    };
  }, [isKnown, isIdentityVerified]);

  if (isIdentityVerified) return 'open';
  return isKnown ? 'closed' : 'waiting';
}

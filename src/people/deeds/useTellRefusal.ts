import { useTranslation } from 'react-i18next';

import { ApiError, getErrorType } from '@/core/api';
import { useTagNotification } from '@/ui/overlays';

import { isPointNotEnoughError } from '../refusals';

/** Says that a call has failed. A closed sheet needs no word, and who lacks points has been offered some. */
export function useTellRefusal() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();

  return (error: unknown, { isOnBoard = false } = {}): void => {
    if (!(error instanceof ApiError) || isPointNotEnoughError(error)) return;
    if (isOnBoard && getErrorType(error) === 'user_state_invalid_error') {
      const message = t('회원님은 아직 익명커뮤니티를 이용할 수 없습니다.t');
      openToast({ type: 'warn', message });
      return;
    }
    openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
  };
}

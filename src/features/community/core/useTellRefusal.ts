import { useTranslation } from 'react-i18next';

import { useTagNotification } from '@/ui/overlays';

import { isCommunityToastHandledError } from './isCommunityToastHandledError';

/** For writes that show on the screen only when they succeed: says that one was refused. */
export function useTellRefusal() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  return (error: unknown) => {
    if (isCommunityToastHandledError(error)) return;
    openToast({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });
  };
}

import { useTranslation } from 'react-i18next';

import { useTagNotification } from '@/ui/overlays';
import { isServerRefusal } from '@/people/refusals';

/** Tells of refusals. Closed sheets need no word, and a lost connection is told elsewhere. */
export function useStationRefusalHandler() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();

  return (error: unknown): void => {
    if (isServerRefusal(error)) {
      openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
    }
  };
}

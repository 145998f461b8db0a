import { useTranslation } from 'react-i18next';

import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { copyText } from '@/platform/clipboard';
import { useTagNotification } from '@/ui/overlays';

/** Gives the step that copies a user's id and says so. */
export function useCopyUserId() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  return async (id: string) => {
    if (await copyText(id)) open({ type: 'positive', message: t('아이디가 복사되었어요.t') });
    else open({ type: 'negative', message: getCommonI18nTexts().fallbackErrorText });
  };
}

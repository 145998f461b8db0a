import type { ShareContent, ShareOptions } from 'react-native';
import { useTranslation } from 'react-i18next';

import { share } from '@/platform/share';
import { useTagNotification } from '@/ui/overlays';

/** Shares a text with other apps; where there is no way to do so, it says that the text is copied. */
export function useShareSheet() {
  const { t } = useTranslation();
  const toasts = useTagNotification();
  return async (content: ShareContent, options?: ShareOptions) => {
    const outcome = await share(content, options);
    if (outcome === 'copied') {
      toasts.open({ type: 'positive', message: t('공유할 내용을 복사했어요.t') });
    }
  };
}

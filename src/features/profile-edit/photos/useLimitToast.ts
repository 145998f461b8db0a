import { useTranslation } from 'react-i18next';

import { useTagNotification } from '@/ui/overlays';

/** Says how many photos can be picked. */
export function useLimitToast() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  return (limit: number) =>
    open({
      type: 'negative',
      message: t('최대 {{value}}장까지 선택할 수 있어요.t', { value: limit }),
    });
}

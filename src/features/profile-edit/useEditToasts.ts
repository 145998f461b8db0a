import { useTranslation } from 'react-i18next';

import { useTagNotification } from '@/ui/overlays';

/** Tell how the saving of a field went; `fieldName` is put into the sentence as it comes. */
export function useEditToasts() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  return {
    showSaved: (fieldName: string) =>
      open({
        type: 'positive',
        message: t('{{value}}수정이 완료되었어요.t', { value: fieldName }),
      }),
    showFailed: (fieldName: string) =>
      open({
        type: 'negative',
        message: t('{{value}}수정 중 오류가 발생했어요.t', { value: fieldName }),
      }),
  };
}

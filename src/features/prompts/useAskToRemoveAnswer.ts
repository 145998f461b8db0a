import { useTranslation } from 'react-i18next';

import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

/** Asks before an answer of the profile is deleted. `onRemove` sees to its own failures. */
export function useAskToRemoveAnswer(onRemove: (answerId: number) => void | Promise<void>) {
  const { t } = useTranslation();
  const bottomSheet = useBottomSheet();

  return (answerId?: number) => {
    if (answerId === undefined) return;
    bottomSheet.open({
      title: t('답변을 삭제할까요?.t'),
      description: t('작성한 내용은 저장되지 않아요.t'),
      primaryButton: {
        label: t('삭제하기.t'),
        onPress: async () => {
          await onRemove(answerId);
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });
  };
}

import { useTranslation } from 'react-i18next';

import { useBottomSheet } from '@/ui/sheets';

type Question = { title: string; description?: string; label: string; onConfirm: () => void };

/** Asks before something that can't be undone. The sheet doesn't wait for what it has started. */
export function useConfirmSheet() {
  const { t } = useTranslation();
  const { open } = useBottomSheet();
  return ({ title, description, label, onConfirm }: Question) => {
    const confirm = () => {
      onConfirm();
      return true;
    };
    open({
      title,
      description,
      primaryButton: { label, onPress: confirm },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });
  };
}

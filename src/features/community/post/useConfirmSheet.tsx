import { useTranslation } from 'react-i18next';

import { PersonLine } from '@/people/sheets/PersonLine';
import { useBottomSheet } from '@/ui/sheets';

type Question = {
  /** Whom it is about. */
  nickname?: string;
  title: string;
  description?: string;
  label: string;
  onConfirm: () => void;
};

/** Asks before something that can't be undone. The sheet doesn't wait for what it has started. */
export function useConfirmSheet() {
  const { t } = useTranslation();
  const { open } = useBottomSheet();
  return ({ nickname, title, description, label, onConfirm }: Question) => {
    const confirm = () => {
      onConfirm();
      return true;
    };
    open({
      TitleComponent: nickname === undefined ? undefined : <PersonLine nickname={nickname} />,
      title,
      description,
      primaryButton: { label, onPress: confirm },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });
  };
}

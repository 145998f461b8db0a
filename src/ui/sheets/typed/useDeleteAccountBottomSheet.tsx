import { useTranslation } from 'react-i18next';

import type { BottomSheetOption } from '../bottomSheetOption';
import type { OpenSheet } from '../sheetController';
import { DeleteAccountBody1 } from './DeleteAccountBody1';

export type DeleteAccountOptions = BottomSheetOption & {
  /** True when the deletion went through; false leaves the sheet open. */
  onPrimaryAction: (reason: string) => Promise<boolean>;
};

export function useDeleteAccountBottomSheet() {
  const { t } = useTranslation();

  const openDeleteAccountBottomSheet: OpenSheet<DeleteAccountOptions> = (
    { onPrimaryAction, ...option },
    host,
  ) => {
    host.open({
      title: t('톨반을 떠나려는 이유를\n알려주세요.t'),
      Body1Component: <DeleteAccountBody1 onPrimaryAction={onPrimaryAction} close={host.close} />,
      ...option,
    });
  };

  return { openDeleteAccountBottomSheet };
}

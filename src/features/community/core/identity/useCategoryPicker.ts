import { useTranslation } from 'react-i18next';

import type { CommunityCategory } from '@/core/api/records/community';
import { deviceKeyboard } from '@/platform/keyboard';
import { useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';

import type { PickerOutcome } from './pickerOutcome';

export function useCategoryPicker() {
  const { t } = useTranslation();
  const sheets = useBottomSheet();

  return (categories: readonly CommunityCategory[]): Promise<PickerOutcome<CommunityCategory>> =>
    new Promise((resolve) => {
      deviceKeyboard.dismiss();
      openTextMenu(sheets, {
        title: t('어떤 내용의 게시글인가요?.t'),
        textMenuList: categories.map(({ id, displayName }) => ({
          id: String(id),
          label: displayName,
        })),
        onSuccess: ({ id }) => {
          const value = categories.find((category) => String(category.id) === id);
          resolve(value ? { action: 'selected', value } : { action: 'cancelled' });
        },
        onClose: () => resolve({ action: 'cancelled' }),
      });
    });
}

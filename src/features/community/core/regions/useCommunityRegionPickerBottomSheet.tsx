import { useTranslation } from 'react-i18next';

import { useBottomSheet } from '@/ui/sheets';

import { CommunityRegionPicker } from './CommunityRegionPicker';
import type { Selection, SelectionMode } from './regionSelection';

type RegionPickerOptions = {
  mode: SelectionMode;
  initialCodes: Selection;
  onConfirm: (selectedCodes: Selection) => void;
};

export function useCommunityRegionPickerBottomSheet() {
  const { t } = useTranslation();
  const { open, update } = useBottomSheet();

  const openRegionPicker = ({ mode, initialCodes, onConfirm }: RegionPickerOptions) => {
    const buttonFor = (selectedCodes: Selection, isChanged: boolean) => ({
      label: t('선택 완료.t'),
      disabled: !isChanged,
      onPress: () => {
        onConfirm(selectedCodes);
        return true;
      },
    });
    open({
      title: t('오프라인 약속 지역.t'),
      scrollable: true,
      snapPoints: ['90%'],
      Body2Component: (
        <CommunityRegionPicker
          mode={mode}
          initialCodes={initialCodes}
          onSelectionChange={(selectedCodes, isChanged) =>
            update({ primaryButton: buttonFor(selectedCodes, isChanged) })
          }
        />
      ),
      primaryButton: buttonFor(initialCodes, false),
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });
  };

  return { openRegionPicker };
}

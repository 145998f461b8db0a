import { useTranslation } from 'react-i18next';

import type { OpenSheet } from '../sheetController';
import { AreaOfActivityPicker } from './AreaOfActivityPicker';

export type AreaOfActivitySelectOptions = {
  /** The current area. */
  geolocation?: string;
  /** Gets an empty text when there are no areas to choose from. */
  onPrimaryAction?: (area: string) => void | Promise<void>;
  onClose?: () => void;
};

export function useAreaOfActivitySelectBottomSheet() {
  const { t } = useTranslation();

  const openAreaOfActivitySelectBottomSheet: OpenSheet<AreaOfActivitySelectOptions> = (
    { geolocation, onPrimaryAction, onClose },
    host,
  ) => {
    let area = '';
    host.open({
      title: t('어느 지역을 선호하나요?.t'),
      Body1Component: (
        <AreaOfActivityPicker
          geolocation={geolocation}
          onChange={(chosen) => {
            area = chosen;
          }}
        />
      ),
      primaryButton: {
        label: t('선택.t'),
        async onPress() {
          await onPrimaryAction?.(area);
          return true;
        },
      },
      onClose,
    });
  };

  return { openAreaOfActivitySelectBottomSheet };
}

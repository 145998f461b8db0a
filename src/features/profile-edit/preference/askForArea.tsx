import { translate } from '@/core/i18n';
import type { BottomSheetOperations } from '@/ui/sheets';

import { AreaOfActivityPicker } from './AreaOfActivityPicker';

/** Asks for the area in which the user is active. Gives an empty text when there are none to choose from. */
export const askForArea = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  /** `geolocation` is the current area. */
  { geolocation }: { geolocation?: string },
) =>
  sheets.ask<{ action: 'primary'; value: string }>((choose) => {
    let area = '';
    return {
      title: translate('어느 지역을 선호하나요?.t'),
      Body1Component: (
        <AreaOfActivityPicker
          geolocation={geolocation}
          onChange={(chosen) => {
            area = chosen;
          }}
        />
      ),
      primaryButton: {
        label: translate('선택.t'),
        onPress: () => {
          choose({ action: 'primary', value: area });
          return true;
        },
      },
    };
  });

import { useState } from 'react';

import { deviceKeyboard } from '@/platform/keyboard';

import { useCommunityRegionPickerBottomSheet } from '../core/regions/useCommunityRegionPickerBottomSheet';
import { useCommunityRegions } from '../core';

/** Where the author wants to meet. */
export function useRegionChoice() {
  const [regionCode, setRegionCode] = useState<string>();
  const { formatRegionName } = useCommunityRegions();
  const { openRegionPicker } = useCommunityRegionPickerBottomSheet();
  return {
    regionCode,
    displayName: regionCode === undefined ? undefined : formatRegionName(regionCode),
    openPicker: () => {
      deviceKeyboard.dismiss();
      openRegionPicker({
        mode: 'single',
        initialCodes: regionCode === undefined ? [] : [regionCode],
        onConfirm: ([code]) => setRegionCode(code),
      });
    },
  };
}

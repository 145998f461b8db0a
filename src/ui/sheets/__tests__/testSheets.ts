import { initI18n } from '@/core/i18n';

import { lateSheetParts } from '../lateSheetParts';
import * as sheetParts from '../sheetParts';

/** For `SafeAreaProvider`, which measures nothing in tests. */
export const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** For a test file whose sheets open for real: in Korean, and as fast as the test lets time pass. */
export function openSheetsInTests(): void {
  lateSheetParts.supply(sheetParts);
  beforeAll(() => initI18n('ko'));
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
}

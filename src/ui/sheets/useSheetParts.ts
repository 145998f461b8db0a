import * as parts from './sheetParts';

type SheetParts = typeof parts;

/** Everything that draws sheets. Phones have it at hand from the start. */
export const useSheetParts = (_isNeeded: boolean, _onMissing: () => void): SheetParts | undefined =>
  parts;

export { BottomSheetProvider } from './BottomSheetProvider';
export { BottomSheetSlotPosition } from './bottomSheetOption';
export type { BottomSheetOption } from './bottomSheetOption';
export { pauseBetweenSheets } from './pauseBetweenSheets';
export type { BottomSheetResult } from './sheetController';
export { SimpleBottomSheetProvider, useSimpleBottomSheet } from './SimpleBottomSheetProvider';
export { useBottomSheet } from './useBottomSheet';

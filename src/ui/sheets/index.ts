export { BottomSheetProvider } from './BottomSheetProvider';
export { BottomSheetSlotPosition } from './bottomSheetOption';
export type { BottomSheetOption } from './bottomSheetOption';
export { pauseBetweenSheets } from './pauseBetweenSheets';
export type { BottomSheetOperations, BottomSheetResult } from './sheetController';
export { SimpleBottomSheetProvider, useSimpleBottomSheet } from './SimpleBottomSheetProvider';
export { useAppBottomSheet, useBottomSheet } from './useBottomSheet';

export { BottomSheetProvider } from './BottomSheetProvider';
export { BottomSheetSlotPosition } from './bottomSheetOption';
export type {
  BottomSheetButtonOption,
  BottomSheetOption,
  OptionBottomSheetHandle,
} from './bottomSheetOption';
export { pauseBetweenSheets } from './pauseBetweenSheets';
export type { BottomSheetResult } from './sheetController';
export { SimpleBottomSheetProvider, useSimpleBottomSheet } from './SimpleBottomSheetProvider';
export type { SimpleBottomSheetOption } from './SimpleBottomSheetProvider';
export { useBottomSheet } from './useBottomSheet';

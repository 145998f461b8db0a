export { CrashedSheet } from './CrashedSheet';
export { MirvoBottomSheet } from './MirvoBottomSheet';
export { SimpleSheet } from './SimpleSheet';

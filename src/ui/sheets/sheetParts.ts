export { MirvoBottomSheet } from './MirvoBottomSheet';
export { SimpleSheet } from './SimpleSheet';

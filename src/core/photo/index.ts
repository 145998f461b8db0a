export {
  calculatePortraitRatioCropArea,
  createResizeAction,
  GALLERY_ASPECT_RATIO,
} from './geometry';
export { getPostableImage } from './getPostableImage';
export type { PickedPhoto } from './getPostableImage';
export type { PickerAsset, SetPickerAssets } from './PickerAsset';

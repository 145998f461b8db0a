import type { PickerAsset } from '@/core/photo';
import { getImageSize, type ImageSize } from '@/platform/image-size';

/** A photo of the profile as the picker takes it. */
export const createStoredAsset = (path: string, { width, height }: ImageSize): PickerAsset => ({
  id: path,
  filename: path,
  uri: path,
  mediaType: 'photo',
  creationTime: 0,
  modificationTime: 0,
  duration: 0,
  width: width || 0,
  height: height || 0,
});

/** Fails when the picture can't be loaded. */
export const convertImagePathToAsset = async (path: string): Promise<PickerAsset> =>
  createStoredAsset(path, await getImageSize(path));

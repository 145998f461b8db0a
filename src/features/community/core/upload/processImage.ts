import { createResizeAction, type PickerAsset } from '@/core/photo';
import { manipulateImage } from '@/platform/image-manipulator';
import { localFiles } from '@/platform/local-file';

import { EXTREME_ASPECT_RATIO_MAX, EXTREME_ASPECT_RATIO_MIN } from './uploadLimits';

type Photo = Pick<PickerAsset, 'uri' | 'width' | 'height'>;
type Processing = { maxResolution: number; compressionQuality: number };

/** The size that a photo is brought down to; nothing for one that keeps its own. */
export function getTargetSize({ width, height }: Omit<Photo, 'uri'>, maxResolution: number) {
  const ratio = height > 0 ? width / height : 1;
  return ratio < EXTREME_ASPECT_RATIO_MIN || ratio > EXTREME_ASPECT_RATIO_MAX
    ? undefined
    : createResizeAction({ width, height, maxSize: maxResolution });
}

/** Makes the file that is sent: a JPEG, not larger than needed. */
export async function processImage(
  photo: Photo,
  { maxResolution, compressionQuality }: Processing,
): Promise<{ uri: string; size: number }> {
  const context = manipulateImage(photo.uri);
  const size = getTargetSize(photo, maxResolution);
  if (size) context.resize(size);
  const image = await context.renderAsync();
  const { uri } = await image.saveAsync({ format: 'jpeg', compress: compressionQuality });
  return { uri, size: await localFiles.getFileSize(uri) };
}

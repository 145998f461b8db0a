import { createResizeAction, type PickerAsset } from '@/core/photo';
import { manipulateImage } from '@/platform/image-manipulator';
import { localFiles } from '@/platform/local-file';

/** Pixels of the longest side. */
const MAX_RESOLUTION = 2048;

/** From 0 to 1, the best quality. */
const COMPRESSION = 0.8;

/** Width divided by height: beyond these two a picture would lose too much by being made smaller. */
const NARROWEST = 0.25;
const WIDEST = 4;

type Photo = Pick<PickerAsset, 'uri' | 'width' | 'height'>;

/** The size that a photo is brought down to; nothing for one that keeps its own. */
export function getTargetSize({ width, height }: Omit<Photo, 'uri'>) {
  const ratio = height > 0 ? width / height : 1;
  return ratio < NARROWEST || ratio > WIDEST
    ? undefined
    : createResizeAction({ width, height, maxSize: MAX_RESOLUTION });
}

/** Makes the file that is sent: a JPEG, not larger than needed. */
export async function processImage(photo: Photo): Promise<{ uri: string; size: number }> {
  const context = manipulateImage(photo.uri);
  const size = getTargetSize(photo);
  if (size) context.resize(size);
  const image = await context.renderAsync();
  const { uri } = await image.saveAsync({ format: 'jpeg', compress: COMPRESSION });
  return { uri, size: await localFiles.getFileSize(uri) };
}

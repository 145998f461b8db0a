import type { ImageSize } from './types';

export async function getImageSize(uri: string): Promise<ImageSize> {
  const image = new Image();
  image.src = uri;
  await image.decode();
  return { width: image.naturalWidth, height: image.naturalHeight };
}

export type { ImageSize } from './types';

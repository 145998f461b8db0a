export type Size = { width: number; height: number };
export type CropArea = Size & { originX: number; originY: number };

/** Width divided by height of every profile photo. */
export const GALLERY_ASPECT_RATIO = 0.75;

/** Photos this close to a square become one. */
const squareTolerance = 10;

/** The size that brings the longer side down to `maxSize`; nothing when the photo is small enough. */
export function createResizeAction({
  width,
  height,
  maxSize,
}: Size & { maxSize: number }): Size | undefined {
  if (width <= 0 || height <= 0 || Math.max(width, height) <= maxSize) return undefined;
  if (Math.abs(width - height) < squareTolerance) return { width: maxSize, height: maxSize };
  const ratio = width / height;
  return width > height
    ? { width: maxSize, height: Math.max(1, Math.floor(maxSize / ratio)) }
    : { width: Math.max(1, Math.floor(maxSize * ratio)), height: maxSize };
}

/** The largest portrait of the gallery's ratio in the middle of a picture. */
export function calculatePortraitRatioCropArea(width: number, height: number): CropArea {
  const isWider = width / height > GALLERY_ASPECT_RATIO;
  const cropWidth = isWider ? height * GALLERY_ASPECT_RATIO : width;
  const cropHeight = isWider ? height : width / GALLERY_ASPECT_RATIO;
  // A picture of one pixel still has something to cut out.
  const area = {
    width: Math.max(1, Math.floor(cropWidth)),
    height: Math.max(1, Math.floor(cropHeight)),
  };
  return {
    originX: Math.min((width - cropWidth) / 2, width - area.width),
    originY: Math.min((height - cropHeight) / 2, height - area.height),
    ...area,
  };
}

import type { PickerAsset } from '@/core/photo';
import type { CroppedImage } from '@/platform/image-cropper';

/** Puts a cropped picture in the place of the photo that it was cut from. */
export const applyCrop = (
  assets: readonly PickerAsset[],
  position: number,
  { path, width, height }: Partial<CroppedImage>,
): PickerAsset[] =>
  assets.map((asset, index) =>
    index === position
      ? {
          ...asset,
          id: path ?? '',
          uri: path ?? '',
          width: width ?? 0,
          height: height ?? 0,
          uncroppedUri: asset.uncroppedUri ?? asset.uri,
          isUploaded: false,
          isWarning: true,
        }
      : asset,
  );

import { getAssetInfoAsync } from 'expo-media-library/legacy';
import cropPicker from 'react-native-image-crop-picker';

import { UNREADABLE_IMAGE, type CropImage } from './types';

const libraryScheme = 'ph://';

/** The cropper of iOS reads files, not the library. */
async function fileOf(uri: string): Promise<string> {
  if (!uri.startsWith(libraryScheme)) return uri;
  const { localUri } = await getAssetInfoAsync(uri.slice(libraryScheme.length));
  // The library appends notes of its own to the path.
  return localUri?.replace(/#.*$/, '') ?? uri;
}

const codeOf = (error: unknown) => (error as { code?: string } | undefined)?.code;

export const cropImage: CropImage = async ({
  uri,
  width,
  height,
  title,
  confirmLabel,
  cancelLabel,
}) => {
  try {
    const image = await cropPicker.openCropper({
      path: await fileOf(uri),
      mediaType: 'photo',
      cropping: true,
      width,
      height,
      compressImageQuality: 1,
      cropperToolbarTitle: title,
      cropperChooseText: confirmLabel,
      cropperCancelText: cancelLabel,
    });
    // iOS names the file without its scheme.
    const path = image.path.startsWith('/') ? `file://${image.path}` : image.path;
    return { path, width: image.width, height: image.height };
  } catch (error) {
    const code = codeOf(error);
    if (code === 'E_PICKER_CANCELLED') {
      throw Object.assign(new Error('Cropping was cancelled'), { name: 'AbortError' });
    }
    // iOS has a name of its own for it.
    if (code === 'E_CROPPER_IMAGE_NOT_FOUND') {
      throw Object.assign(new Error('The image could not be read'), { code: UNREADABLE_IMAGE });
    }
    throw error;
  }
};

export { UNREADABLE_IMAGE } from './types';
export type { CroppedImage } from './types';

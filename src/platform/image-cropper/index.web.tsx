import { createRoot } from 'react-dom/client';

import { CropWindow, type Crop } from './CropWindow.web';
import { UNREADABLE_IMAGE, type CropImage, type CropRequest } from './types';

async function loadImage(uri: string): Promise<HTMLImageElement> {
  const image = new Image();
  // A picture of another server could be shown without this, but not saved.
  image.crossOrigin = 'anonymous';
  image.src = uri;
  try {
    await image.decode();
    return image;
  } catch {
    throw Object.assign(new Error('The image could not be read'), { code: UNREADABLE_IMAGE });
  }
}

function askForCrop(request: CropRequest, Cropper: typeof import('react-easy-crop').default) {
  const dialog = document.createElement('dialog');
  dialog.className = 'cropper';
  dialog.ariaLabel = request.title;
  // The app leaves the keyboard to windows that say so, in an element beside its own.
  dialog.ariaModal = 'true';
  const place = document.createElement('div');
  place.append(dialog);
  document.body.append(place);
  dialog.showModal();
  const root = createRoot(dialog);

  return new Promise<Crop>((resolve, reject) => {
    let crop: Crop | undefined;
    dialog.addEventListener('close', () => {
      root.unmount();
      place.remove();
      if (crop) resolve(crop);
      else reject(new DOMException('Cropping was cancelled', 'AbortError'));
    });
    root.render(
      <CropWindow
        {...request}
        Cropper={Cropper}
        onCancel={() => dialog.close()}
        onConfirm={(chosen) => {
          crop = chosen;
          dialog.close();
        }}
      />,
    );
  });
}

/** The chosen part of the turned picture, drawn in the wanted size. */
function draw(image: HTMLImageElement, { area, rotation }: Crop, width: number, height: number) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('The browser has no memory for the picture');

  const { naturalWidth, naturalHeight } = image;
  const isOnItsSide = rotation % 180 !== 0;
  pen.scale(width / area.width, height / area.height);
  pen.translate(-area.x, -area.y);
  pen.translate(
    (isOnItsSide ? naturalHeight : naturalWidth) / 2,
    (isOnItsSide ? naturalWidth : naturalHeight) / 2,
  );
  pen.rotate((rotation * Math.PI) / 180);
  pen.drawImage(image, -naturalWidth / 2, -naturalHeight / 2);
  return canvas;
}

export const cropImage: CropImage = async (request) => {
  const [{ default: Cropper }, image] = await Promise.all([
    import('react-easy-crop'),
    loadImage(request.uri),
  ]);
  const width = Math.round(request.width);
  const height = Math.round(request.height);
  const canvas = draw(image, await askForCrop(request, Cropper), width, height);
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 1));
  if (!blob) throw new Error('The picture could not be saved');
  return { path: URL.createObjectURL(blob), width, height };
};

export { UNREADABLE_IMAGE } from './types';
export type { CroppedImage } from './types';

import { reportBugsnag } from '@/core/crash';
import { raceTimeout, timeIsUp } from '@/core/raceTimeout';
import { manipulateImage } from '@/platform/image-manipulator';
import { getImageSize } from '@/platform/image-size';
import type { UploadFile } from '@/platform/upload-form/types';

import { createResizeAction } from './geometry';
import type { CropArea, Size } from './geometry';

export type PickedPhoto = Size & { uri: string; filename?: string | null };

type Step = 'manipulate' | 'resize' | 'crop' | 'render' | 'save';
type Preparation = {
  asset: PickedPhoto;
  cropFunction?: (width: number, height: number) => CropArea;
};

const maxSize = 1440;
const stepTimeoutMs = 30_000;

/** An editing service that hangs must not hold an upload for ever. */
async function bounded<T>(name: string, task: Promise<T>): Promise<T> {
  try {
    return await raceTimeout(task, stepTimeoutMs);
  } catch (error) {
    if (error !== timeIsUp) throw error;
    throw new Error(`[getPostableImage] ${name} timed out (${stepTimeoutMs}ms)`);
  }
}

/** Shrinks, crops and encodes a picked photo into a JPEG file that can be uploaded. */
export async function getPostableImage({ asset, cropFunction }: Preparation): Promise<UploadFile> {
  const { uri, filename, width, height } = asset;
  let step: Step = 'manipulate';
  try {
    // A library may not know the size of each photo; without it there would be nothing left to upload.
    const original = width > 0 && height > 0 ? { width, height } : await getImageSize(uri);
    const context = manipulateImage(uri);

    step = 'resize';
    const resized = createResizeAction({ ...original, maxSize });
    if (resized) context.resize(resized);

    step = 'crop';
    const size = resized ?? original;
    if (cropFunction) context.crop(cropFunction(size.width, size.height));

    step = 'render';
    const image = await bounded('renderAsync', context.renderAsync());

    step = 'save';
    const saved = await bounded('saveAsync', image.saveAsync({ format: 'jpeg', compress: 0.8 }));
    return {
      uri: saved.uri,
      name: saved.uri.slice(saved.uri.lastIndexOf('/') + 1),
      type: 'image/jpeg',
    };
  } catch (error) {
    reportBugsnag(error, {
      section: 'image-manipulator',
      values: { phase: step, filename, width, height, hasCropFunction: cropFunction !== undefined },
    });
    throw error;
  }
}

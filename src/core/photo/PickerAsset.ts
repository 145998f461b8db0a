import type { LibraryPhoto } from '@/platform/photo-library';

/**
 * One photo that the user picked, or one that the profile already has. The `id` of a stored photo is its
 * address, that of a cropped one its file. A crop keeps the `filename`, so that the photo stays in its
 * place. Width and height are 0 when nobody knows them.
 */
export type PickerAsset = LibraryPhoto & {
  /** New since the last review: its slot says so. */
  isWarning?: boolean;
  /** The server has it at `uri`, so it need not be sent. */
  isUploaded?: boolean;
  isRejected?: boolean;
  /** The whole picture, once a part of it has been cut out. */
  uncroppedUri?: string;
};

/** A new list, or a change to the present one. */
export type SetPickerAssets = (
  next: PickerAsset[] | ((assets: PickerAsset[]) => PickerAsset[]),
) => void;

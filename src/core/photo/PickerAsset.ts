/** One photo that the user picked, or one that the profile already has. */
export type PickerAsset = {
  /** The library's id; the address of a stored photo; the file of a cropped one. */
  id: string;
  /** Tells picked photos apart. A crop keeps it, so that the photo stays in its place. */
  filename: string;
  /** Where the image is read from. */
  uri: string;
  mediaType: string;
  /** Pixels; 0 when nobody knows. */
  width: number;
  height: number;
  creationTime: number;
  modificationTime: number;
  duration: number;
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

export type CropRequest = {
  uri: string;
  /** Of the result, in pixels; the frame has their ratio. */
  width: number;
  height: number;
  title: string;
  confirmLabel: string;
  cancelLabel: string;
  /** Where the frame has a button for it. */
  rotateLabel: string;
};

export type CroppedImage = { path: string; width: number; height: number };

/** The code of the failure for a picture that can't be read. */
export const UNREADABLE_IMAGE = 'E_NO_IMAGE_DATA_FOUND';

/** Lets the user cut a picture. Fails with an "AbortError" when they change their mind. */
export type CropImage = (request: CropRequest) => Promise<CroppedImage>;

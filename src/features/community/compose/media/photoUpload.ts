import type { PickerAsset } from '@/core/photo';

import type { UploadFailure } from './UploadFailure';

type UploadStatus = 'idle' | 'processing' | 'requesting_url' | 'uploading' | 'success' | 'error';

/** Where the storage takes a file, and under which key the server finds it there. */
export type StorageAddress = {
  url: string;
  key: string;
  /** Milliseconds since the epoch. */
  expiresAt: number;
};

/** A picked photo on its way to the server. */
export type PhotoUpload = PickerAsset & {
  uploadStatus: UploadStatus;
  /** From 0 to 100. */
  progress: number;
  /** Failed attempts so far. */
  retryCount: number;
  /** Stays after a failure: another attempt may use it again. */
  address?: StorageAddress;
  /** Bytes of the file that is sent. */
  processedSize?: number;
  error?: UploadFailure;
};

const busyStates: readonly UploadStatus[] = ['processing', 'requesting_url', 'uploading'];

export const isUploadBusy = ({ uploadStatus }: Pick<PhotoUpload, 'uploadStatus'>): boolean =>
  busyStates.includes(uploadStatus);

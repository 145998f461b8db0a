import type { PickerAsset } from '@/core/photo';

import type { UploadError } from './categorizeError';

type UploadStatus = 'idle' | 'processing' | 'requesting_url' | 'uploading' | 'success' | 'error';

/** Where the storage takes a file, and for how many seconds. */
export type PresignedUrlInfo = { uploadUrl: string; key: string; expiresIn: number };

/** What an upload leaves behind. */
export type StoredUpload = {
  presignedUrl: string;
  s3Key: string;
  /** Milliseconds since the epoch. */
  expiresAt: number;
  processedImageUri: string;
  processedImageSize: number;
};

/** A picked photo on its way to the server. */
export type UploadAsset = PickerAsset &
  Partial<StoredUpload> & {
    uploadStatus: UploadStatus;
    /** From 0 to 100. */
    progress: number;
    /** Failed attempts so far. */
    retryCount: number;
    error?: UploadError;
  };

const busyStates: readonly UploadStatus[] = ['processing', 'requesting_url', 'uploading'];

export const isUploadBusy = ({ uploadStatus }: Pick<UploadAsset, 'uploadStatus'>): boolean =>
  busyStates.includes(uploadStatus);

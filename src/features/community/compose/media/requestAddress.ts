import type { ApiClient } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';

import type { StorageAddress } from './photoUpload';
import { UploadFailure } from './UploadFailure';

type PresignedUrl = {
  uploadUrl: string;
  key: string;
  /** Seconds. */
  expiresIn: number;
};

/** Asks where a JPEG of so many bytes can be put. */
export async function requestAddress(
  apiClient: Pick<ApiClient, 'post'>,
  size: number,
): Promise<StorageAddress> {
  const { data } = await apiClient.post<ApiBody<PresignedUrl[] | undefined>>(
    '/api/mirvo/presigned-url',
    { uploadType: 'community_image', files: [{ extension: 'jpg', size }] },
    { lostAnswer: 'repeat' },
  );
  const address = data?.[0];
  if (!address?.uploadUrl || !address.key) {
    throw new UploadFailure('URL_EXPIRED', 'Presigned URL expired');
  }
  const { uploadUrl: url, key, expiresIn } = address;
  return { url, key, expiresAt: Date.now() + expiresIn * 1000 };
}

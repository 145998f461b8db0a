import type { ApiClient } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';

import type { PresignedUrlInfo } from './uploadTypes';

/** Asks where a JPEG of so many bytes can be put. */
export async function requestPresignedUrl(
  apiClient: Pick<ApiClient, 'post'>,
  { uploadType, size }: { uploadType: string; size: number },
): Promise<PresignedUrlInfo> {
  const { data } = await apiClient.post<ApiBody<PresignedUrlInfo[] | undefined>>(
    '/api/mirvo/presigned-url',
    { uploadType, files: [{ extension: 'jpg', size }] },
  );
  const info = data?.[0];
  if (!info) throw new Error('Failed to get presigned URL');
  return info;
}

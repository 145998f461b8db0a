type UploadErrorType =
  | 'CANCELLED'
  | 'FILE_TOO_LARGE'
  | 'NETWORK_ERROR'
  | 'S3_UPLOAD_FAILED'
  | 'URL_EXPIRED'
  | 'SERVER_ERROR';

export type UploadError = { type: UploadErrorType; message: string; retryable: boolean };

/** Makes any failure of an upload into one that screens can act on. */
export function categorizeError(error: unknown): UploadError {
  if (!(error instanceof Error)) {
    return { type: 'SERVER_ERROR', message: 'Unknown error', retryable: true };
  }
  const { name, message } = error;
  if (name === 'AbortError') {
    return { type: 'CANCELLED', message: 'Upload cancelled', retryable: false };
  }
  if (message.includes('File size exceeds')) {
    return {
      type: 'FILE_TOO_LARGE',
      message: 'File size exceeds maximum allowed',
      retryable: false,
    };
  }
  if (/[Nn]etwork/.test(message)) {
    return { type: 'NETWORK_ERROR', message: 'Network error occurred', retryable: true };
  }
  if (message.includes('S3')) return { type: 'S3_UPLOAD_FAILED', message, retryable: true };
  if (/presigned|URL/.test(message)) {
    return { type: 'URL_EXPIRED', message: 'Presigned URL expired', retryable: true };
  }
  return { type: 'SERVER_ERROR', message, retryable: true };
}

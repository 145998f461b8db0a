import { AxiosError } from 'axios';

type UploadFailureType =
  'FILE_TOO_LARGE' | 'NETWORK_ERROR' | 'S3_UPLOAD_FAILED' | 'URL_EXPIRED' | 'SERVER_ERROR';

/** Why a photo has not arrived, in the words that crash reports are sorted by. */
export class UploadFailure extends Error {
  constructor(
    readonly type: UploadFailureType,
    message: string,
    options?: ErrorOptions,
  ) {
    super(message, options);
    this.name = 'UploadFailure';
  }

  /** The same photo would fail again for its size alone. */
  get isRetryable(): boolean {
    return this.type !== 'FILE_TOO_LARGE';
  }

  static from(cause: unknown): UploadFailure {
    if (cause instanceof UploadFailure) return cause;
    if (cause instanceof AxiosError && cause.code === AxiosError.ERR_NETWORK) {
      return new UploadFailure('NETWORK_ERROR', 'Network error occurred', { cause });
    }
    const message = cause instanceof Error ? cause.message : 'Unknown error';
    return new UploadFailure('SERVER_ERROR', message, { cause });
  }
}

import { localFiles } from '@/platform/local-file';

import { UploadFailure } from './UploadFailure';

const MAX_FILE_SIZE = 10 * 1024 * 1024;
const REPORT_MS = 200;

type StorageUpload = {
  url: string;
  fileUri: string;
  signal: AbortSignal;
  /** Takes a number from 0 to 100. */
  onProgress: (percent: number) => void;
};

async function put(url: string, body: Uint8Array<ArrayBuffer>, signal: AbortSignal) {
  const headers = { 'Content-Type': 'image/jpeg' };
  try {
    return await fetch(url, { method: 'PUT', body, headers, signal });
  } catch (cause) {
    throw new UploadFailure('NETWORK_ERROR', 'Network error occurred', { cause });
  }
}

/** Puts a JPEG into the storage, past the app's own server. */
export async function putIntoStorage({
  url,
  fileUri,
  signal,
  onProgress,
}: StorageUpload): Promise<void> {
  const body = await localFiles.read(fileUri);
  if (body.length > MAX_FILE_SIZE) {
    throw new UploadFailure('FILE_TOO_LARGE', 'File size exceeds maximum allowed');
  }
  // The transport doesn't tell how far it is; a bar that stands still would look stuck.
  const timer = setInterval(() => onProgress(60 + Math.random() * 30), REPORT_MS);
  try {
    const { ok, status, statusText } = await put(url, body, signal);
    if (!ok) {
      throw new UploadFailure('S3_UPLOAD_FAILED', `S3 upload failed: ${status} ${statusText}`);
    }
  } finally {
    clearInterval(timer);
  }
  onProgress(100);
}

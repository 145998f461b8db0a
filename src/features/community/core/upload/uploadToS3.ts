import { localFiles } from '@/platform/local-file';

const REPORT_MS = 200;

type StorageUpload = {
  url: string;
  fileUri: string;
  contentType: string;
  maxFileSize: number;
  /** Takes a number from 0 to 100. */
  onProgress: (percent: number) => void;
  signal: AbortSignal;
};

/** Not every platform's own error for this has the name. */
const createAbortError = () => Object.assign(new Error('Aborted'), { name: 'AbortError' });

async function put(url: string, { signal, ...request }: RequestInit & { signal: AbortSignal }) {
  if (signal.aborted) throw createAbortError();
  try {
    return await fetch(url, { ...request, method: 'PUT', signal });
  } catch (cause) {
    if (signal.aborted) throw createAbortError();
    throw new Error('Network request failed', { cause });
  }
}

/** Puts a file into the storage, past the app's own server. */
export async function uploadToS3({
  url,
  fileUri,
  contentType,
  maxFileSize,
  onProgress,
  signal,
}: StorageUpload): Promise<void> {
  const body = await localFiles.read(fileUri);
  if (body.length > maxFileSize) {
    throw new Error(`File size exceeds maximum allowed (${maxFileSize} bytes)`);
  }
  // The transport doesn't tell how far it is; a bar that stands still would look stuck.
  const timer = setInterval(() => onProgress(60 + Math.random() * 30), REPORT_MS);
  try {
    const { ok, status, statusText } = await put(url, {
      body,
      headers: { 'Content-Type': contentType },
      signal,
    });
    if (!ok) throw new Error(`S3 upload failed: ${status} ${statusText}`);
  } finally {
    clearInterval(timer);
  }
  onProgress(100);
}

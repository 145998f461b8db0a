import type { PickerAsset } from '@/core/photo';
import { sleep } from '@/core/sleep';
import { createListeners } from '@/platform/createListeners';

import { categorizeError, type UploadError } from './categorizeError';
import { processImage } from './processImage';
import { summarizeUploads } from './summarizeUploads';
import {
  DEFAULT_COMPRESSION,
  DEFAULT_MAX_COUNT,
  DEFAULT_MAX_FILE_SIZE,
  DEFAULT_MAX_RESOLUTION,
  getRetryDelay,
  MAX_RETRY_COUNT,
  URL_EXPIRY_BUFFER_MS,
} from './uploadLimits';
import { uploadToS3 } from './uploadToS3';
import {
  isUploadBusy,
  type PresignedUrlInfo,
  type StoredUpload,
  type UploadAsset,
} from './uploadTypes';

export type UploadOptions = {
  /** What the server is told the files are for. */
  uploadType: string;
  maxCount?: number;
  maxFileSize?: number;
  /** Whether an added photo sets off by itself. */
  autoUpload?: boolean;
  maxRetries?: number;
  imageProcessing?: { maxResolution?: number; compressionQuality?: number };
  onUploadStart?: (asset: UploadAsset) => void;
  onUploadProgress?: (asset: UploadAsset, progress: number) => void;
  onUploadSuccess?: (asset: UploadAsset) => void;
  /** Gets the asset as it stood before the attempt. */
  onUploadError?: (asset: UploadAsset, error: UploadError) => void;
  onAllComplete?: (assets: readonly UploadAsset[]) => void;
};

export type UploadSources = {
  options: UploadOptions;
  /** Asks the server where a file of so many bytes can be put. */
  requestUrl: (size: number) => Promise<PresignedUrlInfo>;
};

type Address = Pick<StoredUpload, 'presignedUrl' | 's3Key' | 'expiresAt'>;

const BATCH = 3;

/** The share of the whole that lies before the sending itself. */
const SENDING_FROM = 45;

/** The address of an earlier attempt is good as long as there is enough time left to use it. */
const canReusePresignedUrl = <Asset extends UploadAsset>(
  asset: Asset,
): asset is Asset & Pick<Address, 'presignedUrl' | 'expiresAt'> =>
  Boolean(asset.presignedUrl) &&
  asset.expiresAt !== undefined &&
  Date.now() + URL_EXPIRY_BUFFER_MS < asset.expiresAt;

/** Sends photos to the storage while the user goes on with something else. */
export function createUploadController(initialSources: UploadSources) {
  let sources = initialSources;
  const getOptions = () => sources.options;
  let assets: readonly UploadAsset[] = [];
  const listeners = createListeners();
  /** Photos that are taken out and picked again needn't be sent again. */
  const uploadedAssetCache = new Map<string, StoredUpload>();
  /** What holds an asset at the moment: its running attempt, or the wait before the next one. */
  const holds = new Map<string, AbortController>();

  const setAssets = (next: readonly UploadAsset[]) => {
    const wasComplete = summarizeUploads(assets).isAllComplete;
    assets = next;
    listeners.tell();
    if (!wasComplete && summarizeUploads(next).isAllComplete) getOptions().onAllComplete?.(next);
  };

  const find = (id: string) => assets.find((asset) => asset.id === id);
  const getMaxCount = () => getOptions().maxCount ?? DEFAULT_MAX_COUNT;
  const getMaxRetries = () => getOptions().maxRetries ?? MAX_RETRY_COUNT;

  const release = (id: string) => {
    holds.get(id)?.abort();
    holds.delete(id);
  };

  async function performUpload(asset: UploadAsset): Promise<void> {
    const { id } = asset;
    const { imageProcessing, maxFileSize = DEFAULT_MAX_FILE_SIZE } = getOptions();
    const hold = new AbortController();
    holds.set(id, hold);

    // A photo that was taken out and picked again meanwhile belongs to its own attempt.
    const isCurrent = () => holds.get(id) === hold;
    const update = (fields: Partial<UploadAsset>) => {
      if (!isCurrent()) return;
      setAssets(assets.map((other) => (other.id === id ? { ...other, ...fields } : other)));
    };

    const obtainAddress = async (size: number): Promise<Address> => {
      if (canReusePresignedUrl(asset)) {
        const { presignedUrl, s3Key = '', expiresAt } = asset;
        return { presignedUrl, s3Key, expiresAt };
      }
      const { uploadUrl, key, expiresIn } = await sources.requestUrl(size);
      const address = {
        presignedUrl: uploadUrl,
        s3Key: key,
        expiresAt: Date.now() + expiresIn * 1000,
      };
      update({ ...address, progress: 40 });
      return address;
    };

    const send = async () => {
      const { uri, size } = await processImage(asset, {
        maxResolution: imageProcessing?.maxResolution ?? DEFAULT_MAX_RESOLUTION,
        compressionQuality: imageProcessing?.compressionQuality ?? DEFAULT_COMPRESSION,
      });
      const processed = { processedImageUri: uri, processedImageSize: size };
      update({ ...processed, progress: 25 });

      update({ uploadStatus: 'requesting_url', progress: 30 });
      const address = await obtainAddress(size);
      if (!address.presignedUrl || !address.s3Key) throw new Error('Failed to get presigned URL');

      update({ uploadStatus: 'uploading', progress: SENDING_FROM });
      await uploadToS3({
        url: address.presignedUrl,
        fileUri: uri,
        contentType: 'image/jpeg',
        maxFileSize,
        signal: hold.signal,
        onProgress: (percent) => {
          const progress = SENDING_FROM + ((100 - SENDING_FROM) * percent) / 100;
          update({ progress });
          if (isCurrent()) getOptions().onUploadProgress?.(asset, progress);
        },
      });
      return { ...processed, ...address };
    };

    update({ uploadStatus: 'processing', progress: 10, error: undefined });
    getOptions().onUploadStart?.(asset);
    try {
      const stored = await send();
      uploadedAssetCache.set(id, stored);
      const done = { ...stored, uploadStatus: 'success', progress: 100 } as const;
      update(done);
      if (isCurrent()) getOptions().onUploadSuccess?.({ ...asset, ...done });
    } catch (failure) {
      const error = categorizeError(failure);
      if (error.type === 'CANCELLED') {
        update({ uploadStatus: 'idle', progress: 0 });
      } else {
        update({
          uploadStatus: 'error',
          progress: 0,
          error,
          retryCount: asset.retryCount + 1,
        });
        if (isCurrent()) getOptions().onUploadError?.(asset, error);
      }
    } finally {
      if (isCurrent()) holds.delete(id);
    }
  }

  const startUpload = async (id: string): Promise<void> => {
    const asset = find(id);
    if (asset && !isUploadBusy(asset) && !holds.has(id)) await performUpload(asset);
  };

  const addAsset = (photo: PickerAsset) => {
    if (assets.length >= getMaxCount() || find(photo.id)) return;
    const stored = uploadedAssetCache.get(photo.id);
    if (stored) {
      const done = { uploadStatus: 'success', progress: 100, retryCount: 0 } as const;
      setAssets([...assets, { ...photo, ...stored, ...done }]);
      return;
    }
    setAssets([...assets, { ...photo, uploadStatus: 'idle', progress: 0, retryCount: 0 }]);
    if (getOptions().autoUpload ?? true) setTimeout(() => void startUpload(photo.id));
  };

  const canRetry = ({ uploadStatus, retryCount }: UploadAsset) =>
    uploadStatus === 'error' && retryCount < getMaxRetries();

  const retryUpload = async (id: string): Promise<void> => {
    const asset = find(id);
    if (!asset || !canRetry(asset) || holds.has(id)) return;
    const hold = new AbortController();
    holds.set(id, hold);
    await sleep(getRetryDelay(asset.retryCount));
    if (holds.get(id) === hold) await performUpload(asset);
  };

  return {
    /** Later steps go by these. */
    configure(next: UploadSources) {
      sources = next;
    },
    subscribe: listeners.add,
    getAssets: () => assets,

    addAsset,
    addAssets: (photos: readonly PickerAsset[]) =>
      photos.slice(0, Math.max(0, getMaxCount() - assets.length)).forEach(addAsset),
    removeAsset(id: string) {
      release(id);
      setAssets(assets.filter((asset) => asset.id !== id));
    },
    reorderAssets: (next: readonly UploadAsset[]) => setAssets(next),
    clearAll() {
      [...holds.keys()].forEach(release);
      setAssets([]);
    },

    startUpload,
    /** A few at a time, so that the first ones are soon there. */
    async startAllPending() {
      const pending = assets.filter(({ uploadStatus }) => uploadStatus === 'idle');
      for (let start = 0; start < pending.length; start += BATCH) {
        await Promise.all(pending.slice(start, start + BATCH).map(({ id }) => startUpload(id)));
      }
    },
    cancelUpload: (id: string) => holds.get(id)?.abort(),
    cancelAll: () => holds.forEach((hold) => hold.abort()),
    retryUpload,
    async retryAllFailed() {
      const failed = assets.filter((asset) => canRetry(asset) && asset.error?.retryable);
      for (const { id } of failed) await retryUpload(id);
    },

    /** What the server is told of the photos that have arrived. */
    getUploadedKeys: () =>
      assets
        .flatMap(({ uploadStatus, s3Key }) => (uploadStatus === 'success' && s3Key ? [s3Key] : []))
        .map((key, order) => ({ key, order })),
  };
}

import type { PickerAsset } from '@/core/photo';
import { sleep } from '@/core/sleep';
import { createListeners } from '@/platform/createListeners';

import type { PhotoUpload, StorageAddress } from './photoUpload';
import { processImage } from './processImage';
import { putIntoStorage } from './putIntoStorage';
import { UploadFailure } from './UploadFailure';

export const MAX_PHOTOS = 5;

const MOST_ATTEMPTS = 3;

/** An address that ends sooner than this isn't used again. */
const EXPIRY_BUFFER_MS = 60_000;

/** The share of the whole that lies before the sending itself. */
const SENDING_FROM = 45;

type UploadSources = {
  /** Asks the server where a file of so many bytes can be put. */
  requestAddress: (size: number) => Promise<StorageAddress>;
  /** Gets the photo as it stood before the attempt. */
  onFailure: (photo: PhotoUpload, failure: UploadFailure) => void;
};

const isUsable = (address?: StorageAddress): address is StorageAddress =>
  address !== undefined && Date.now() + EXPIRY_BUFFER_MS < address.expiresAt;

/** By the number of failures so far. */
const getRetryDelay = (failures: number) => (failures < 2 ? 2000 : 4000);

/** Sends photos to the storage while the user goes on with something else. */
export function createPhotoUploads({ requestAddress, onFailure }: UploadSources) {
  let photos: readonly PhotoUpload[] = [];
  const listeners = createListeners();

  /** Photos that are taken out and picked again needn't be sent again. */
  const arrived = new Map<string, StorageAddress>();

  /** What holds a photo at the moment: its running attempt, or the wait before the next one. */
  const holds = new Map<string, AbortController>();

  const setPhotos = (next: readonly PhotoUpload[]) => {
    photos = next;
    listeners.tell();
  };

  const hold = (id: string) => {
    const controller = new AbortController();
    holds.set(id, controller);
    return controller.signal;
  };

  const release = (id: string) => {
    holds.get(id)?.abort();
    holds.delete(id);
  };

  async function send(photo: PhotoUpload, signal: AbortSignal): Promise<void> {
    const { id } = photo;
    // A photo that was taken out and picked again meanwhile belongs to its own attempt.
    const update = (fields: Partial<PhotoUpload>) => {
      if (signal.aborted) return;
      setPhotos(photos.map((other) => (other.id === id ? { ...other, ...fields } : other)));
    };

    update({ uploadStatus: 'processing', progress: 10, error: undefined });
    try {
      const { uri, size } = await processImage(photo);
      update({ processedSize: size, uploadStatus: 'requesting_url', progress: 30 });

      const address = isUsable(photo.address) ? photo.address : await requestAddress(size);
      update({ address, uploadStatus: 'uploading', progress: SENDING_FROM });

      await putIntoStorage({
        url: address.url,
        fileUri: uri,
        signal,
        onProgress: (percent) =>
          update({ progress: SENDING_FROM + ((100 - SENDING_FROM) * percent) / 100 }),
      });
      arrived.set(id, address);
      update({ uploadStatus: 'success', progress: 100 });
    } catch (cause) {
      if (signal.aborted) return;
      const error = UploadFailure.from(cause);
      update({ uploadStatus: 'error', progress: 0, error, retryCount: photo.retryCount + 1 });
      onFailure(photo, error);
    }
    if (!signal.aborted) holds.delete(id);
  }

  return {
    subscribe: listeners.add,
    getPhotos: () => photos,

    /** Sets the photo off at once, unless there is no room for it. */
    add(picked: PickerAsset): void {
      const { id } = picked;
      if (photos.length >= MAX_PHOTOS || photos.some((photo) => photo.id === id)) return;
      const address = arrived.get(id);
      const photo: PhotoUpload = address
        ? { ...picked, address, uploadStatus: 'success', progress: 100, retryCount: 0 }
        : { ...picked, uploadStatus: 'idle', progress: 0, retryCount: 0 };
      setPhotos([...photos, photo]);
      if (!address) void send(photo, hold(id));
    },

    async retry(id: string): Promise<void> {
      const photo = photos.find((other) => other.id === id);
      if (photo?.uploadStatus !== 'error' || photo.retryCount >= MOST_ATTEMPTS) return;
      if (holds.has(id)) return;
      const signal = hold(id);
      await sleep(getRetryDelay(photo.retryCount));
      if (!signal.aborted) await send(photo, signal);
    },

    remove(id: string): void {
      release(id);
      setPhotos(photos.filter((photo) => photo.id !== id));
    },

    reorder: setPhotos,

    clear(): void {
      [...holds.keys()].forEach(release);
      setPhotos([]);
    },

    /** Where the server finds what has arrived. */
    getKeys: (): string[] =>
      photos.flatMap(({ uploadStatus, address }) =>
        uploadStatus === 'success' && address ? [address.key] : [],
      ),
  };
}

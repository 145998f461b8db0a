import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { useDataSource } from '@/core/api';
import { reportBugsnag } from '@/core/crash';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { galleryAtoms } from '@/core/photo/galleryAtoms';

import { createPhotoUploads, MAX_PHOTOS } from './createPhotoUploads';
import type { PhotoUpload } from './photoUpload';
import { requestAddress } from './requestAddress';
import { buildReorderedAssets, findNewAssets, isOrderMatching } from './syncAssets';
import type { UploadFailure } from './UploadFailure';

const openGallery = () =>
  safeRouter.navigate({ pathname: ScreenName.GalleryScreen, params: { limit: MAX_PHOTOS } });

function reportFailure(photo: PhotoUpload, failure: UploadFailure) {
  const { id, filename, width, height, processedSize, uploadStatus, retryCount, progress } = photo;
  reportBugsnag(new Error('[Community] 이미지 업로드 실패'), {
    values: {
      errorType: failure.type,
      errorMessage: failure.message,
      retryable: failure.isRetryable,
      uploadStatus,
      retryCount,
      progress,
      assetId: id,
      filename,
      width,
      height,
      processedFileSize: processedSize,
    },
  });
}

/** The post's photos: selected in the gallery, and sent while the user goes on writing. */
export function useCommunityCreateMedia() {
  const { apiClient } = useDataSource();
  const [{ selectedAssets }, setSelection] = useAtom(galleryAtoms.create);
  const [uploads] = useState(() =>
    createPhotoUploads({
      requestAddress: (size) => requestAddress(apiClient, size),
      onFailure: reportFailure,
    }),
  );
  const assets = useSyncExternalStore(uploads.subscribe, uploads.getPhotos, uploads.getPhotos);

  /** What the gallery hands back decides which photos there are, and in which order. */
  const followSelection = useEffectEvent(() => {
    const added = findNewAssets(selectedAssets, assets);
    const removed = findNewAssets(assets, selectedAssets);
    // What there is no room for yet comes in once the removed ones have made some.
    if (assets.length < MAX_PHOTOS) added.forEach(uploads.add);
    removed.forEach(({ id }) => uploads.remove(id));
    if (added.length > 0 || removed.length > 0) return;
    const reordered = buildReorderedAssets(selectedAssets, assets);
    if (!isOrderMatching(reordered, assets)) uploads.reorder(reordered);
  });
  useEffect(() => followSelection(), [selectedAssets, assets]);

  const clearOnLeaving = useEffectEvent(() => {
    uploads.clear();
    setSelection({ selectedAssets: [] });
  });
  useEffect(() => () => clearOnLeaving(), []);

  return {
    assets,
    openGallery,
    removeImage: (id: string) => {
      uploads.remove(id);
      setSelection({ selectedAssets: selectedAssets.filter((photo) => photo.id !== id) });
    },
    reorderImages: (list: readonly PhotoUpload[]) => {
      uploads.reorder(list);
      setSelection({ selectedAssets: buildReorderedAssets(list, selectedAssets) });
    },
    retryUpload: uploads.retry,
    getImagesForSubmit: () => uploads.getKeys().map((path, order) => ({ path, order })),
  };
}

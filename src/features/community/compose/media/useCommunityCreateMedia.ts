import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { reportBugsnag } from '@/core/crash';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { galleryAtoms } from '@/core/photo/galleryAtoms';

import type { UploadError } from '../../core/upload/categorizeError';
import type { UploadAsset } from '../../core/upload/uploadTypes';
import { usePresignedUpload } from '../../core/upload/usePresignedUpload';
import { buildReorderedAssets, findNewAssets, isOrderMatching } from './syncAssets';

const MAX_IMAGES = 5;

const openGallery = () =>
  safeRouter.navigate({ pathname: ScreenName.GalleryScreen, params: { limit: MAX_IMAGES } });

function reportFailure(asset: UploadAsset, error: UploadError) {
  const { id, filename, width, height, processedImageSize, uploadStatus, retryCount, progress } =
    asset;
  reportBugsnag(new Error('[Community] 이미지 업로드 실패'), {
    values: {
      errorType: error.type,
      errorMessage: error.message,
      retryable: error.retryable,
      uploadStatus,
      retryCount,
      progress,
      assetId: id,
      filename,
      width,
      height,
      processedFileSize: processedImageSize,
    },
  });
}

/** The post's photos: selected in the gallery, and sent while the user goes on writing. */
export function useCommunityCreateMedia() {
  const [{ selectedAssets }, setSelection] = useAtom(galleryAtoms.create);
  const upload = usePresignedUpload({
    uploadType: 'community_image',
    maxCount: MAX_IMAGES,
    autoUpload: true,
    onUploadError: reportFailure,
  });
  const { assets } = upload;

  /** What the gallery hands back decides which photos there are, and in which order. */
  const followSelection = useEffectEvent(() => {
    const added = findNewAssets(selectedAssets, assets);
    const removed = findNewAssets(assets, selectedAssets);
    // What there is no room for yet comes in once the removed ones have made some.
    if (assets.length < MAX_IMAGES) added.forEach(upload.addAsset);
    removed.forEach(({ id }) => upload.removeAsset(id));
    if (added.length > 0 || removed.length > 0) return;
    const reordered = buildReorderedAssets(selectedAssets, assets);
    if (!isOrderMatching(reordered, assets)) upload.reorderAssets(reordered);
  });
  useEffect(() => followSelection(), [selectedAssets, assets]);

  const clearAll = () => {
    upload.clearAll();
    setSelection({ selectedAssets: [] });
  };
  const clearOnLeaving = useEffectEvent(clearAll);
  useEffect(() => () => clearOnLeaving(), []);

  return {
    assets,
    status: upload.status,
    isReadyToSubmit: upload.isReadyToSubmit,
    openGallery,
    removeImage: (id: string) => {
      upload.removeAsset(id);
      setSelection({ selectedAssets: selectedAssets.filter((photo) => photo.id !== id) });
    },
    reorderImages: (list: readonly UploadAsset[]) => {
      upload.reorderAssets(list);
      setSelection({ selectedAssets: buildReorderedAssets(list, selectedAssets) });
    },
    retryUpload: upload.retryUpload,
    clearAll,
    getImagesForSubmit: () =>
      upload.getUploadedKeys().map(({ key, order }) => ({ path: key, order })),
  };
}

import { isUploadBusy, type UploadAsset } from './uploadTypes';

export function summarizeUploads(assets: readonly UploadAsset[]) {
  const count = (isCounted: (asset: UploadAsset) => boolean) => assets.filter(isCounted).length;
  const total = assets.length;
  const uploading = count(isUploadBusy);
  const success = count(({ uploadStatus }) => uploadStatus === 'success');
  const error = count(({ uploadStatus }) => uploadStatus === 'error');
  const progress = assets.reduce((sum, asset) => sum + asset.progress, 0);
  return {
    total,
    pending: count(({ uploadStatus }) => uploadStatus === 'idle'),
    uploading,
    success,
    error,
    isAllComplete: total > 0 && success === total,
    isAnyUploading: uploading > 0,
    hasErrors: error > 0,
    overallProgress: total > 0 ? progress / total : 0,
  };
}

export type UploadSummary = ReturnType<typeof summarizeUploads>;

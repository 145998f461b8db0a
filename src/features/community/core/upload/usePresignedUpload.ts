import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

import { useDataSource } from '@/core/api';

import {
  createUploadController,
  type UploadOptions,
  type UploadSources,
} from './createUploadController';
import { requestPresignedUrl } from './requestPresignedUrl';
import { summarizeUploads } from './summarizeUploads';

/** Uploads for as long as the screen is there; who leaves it early calls `clearAll`. */
export function usePresignedUpload(options: UploadOptions) {
  const { apiClient } = useDataSource();
  const { uploadType } = options;
  const sources: UploadSources = {
    options,
    requestUrl: (size) => requestPresignedUrl(apiClient, { uploadType, size }),
  };
  const [controller] = useState(() => createUploadController(sources));
  useLayoutEffect(() => controller.configure(sources));

  const { subscribe, getAssets, configure: _configure, ...operations } = controller;
  const assets = useSyncExternalStore(subscribe, getAssets, getAssets);
  const status = summarizeUploads(assets);
  return {
    assets,
    status,
    isReadyToSubmit: status.isAllComplete && !status.hasErrors,
    ...operations,
  };
}

import { sleep } from '@/core/sleep';
import { updateRuntime } from '@/platform/updates';

import { checkForUpdate } from './checkForUpdate';
import { reloadApp } from './reloadApp';

const shortestDownloadMs = 1000;
const fullBarMs = 200;

/**
 * Brings the app up to date before it is shown. Either the app restarts into the newer bundle, or this
 * ends and the running one is to start: a failure on the way is no reason to keep the user out.
 */
export async function installUpdate(
  baseUrl: string | undefined,
  onProgress: (progress: number) => void,
): Promise<'start' | 'restarting'> {
  try {
    const update = await checkForUpdate(baseUrl);
    if (!update?.isAvailable) return 'start';
    onProgress(0);
    await Promise.all([updateRuntime.download(), sleep(shortestDownloadMs)]);
    onProgress(1);
    await sleep(fullBarMs);
    await reloadApp();
    return 'restarting';
  } catch {
    return 'start';
  }
}

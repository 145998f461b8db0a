import { getReloadImageUri } from '@/platform/reload-image';
import { updateRuntime } from '@/platform/updates';

/** Restarts the app behind the brand's own screen, into a downloaded update if there is one. */
export async function reloadApp(): Promise<void> {
  await updateRuntime.reload({
    backgroundColor: '#773BEB',
    imageUri: await getReloadImageUri(),
    imageSize: 244,
  });
}

import { Asset } from 'expo-asset';
import { File, Paths } from 'expo-file-system';

import reloadImage from '@/assets/images/splash_android.png';

/** A file of the picture that covers a restart; the update runtime can't read the app's own assets. */
export async function getReloadImageUri(): Promise<string | undefined> {
  try {
    const cached = new File(Paths.cache, 'reload-splash.png');
    if (!cached.exists) {
      const { localUri } = await Asset.fromModule(reloadImage).downloadAsync();
      if (!localUri) return undefined;
      await new File(localUri).copy(cached);
    }
    return cached.uri;
  } catch {
    return undefined;
  }
}

import { File } from 'expo-file-system';

import type { LocalFiles } from './types';

/** Files that the app has made or was given on this device. */
export const localFiles: LocalFiles = {
  read: (uri) => new File(uri).bytes(),
  async getFileSize(uri) {
    try {
      return new File(uri).size;
    } catch {
      return 0;
    }
  },
};

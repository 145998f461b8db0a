import type { LocalFiles } from './types';

/** In browsers such a file is an address that only this page can read. */
export const localFiles: LocalFiles = {
  read: async (uri) => new Uint8Array(await (await fetch(uri)).arrayBuffer()),
  async getFileSize(uri) {
    try {
      return (await (await fetch(uri)).blob()).size;
    } catch {
      return 0;
    }
  },
};

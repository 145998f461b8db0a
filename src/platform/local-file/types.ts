export type LocalFiles = {
  read: (uri: string) => Promise<Uint8Array<ArrayBuffer>>;
  /** Bytes; 0 when nobody can tell. */
  getFileSize: (uri: string) => Promise<number>;
};

export type LibraryPhoto = {
  id: string;
  filename: string;
  uri: string;
  mediaType: string;
  /** Pixels. */
  width: number;
  height: number;
  /** Milliseconds. */
  creationTime: number;
  modificationTime: number;
  duration: number;
};

/** `assetCount` counts whatever the library keeps there, videos too. */
export type LibraryAlbum = { id: string; title: string; assetCount: number };

export type PhotoPage = { photos: LibraryPhoto[]; endCursor: string; hasNextPage: boolean };

/** The photos that the user has on this device, newest first. */
export type PhotoLibrary = {
  /** Asks the user where the platform still lets the app ask, else gives the present answer. */
  requestAccess(): Promise<{ granted: boolean }>;
  getAlbums(): Promise<LibraryAlbum[]>;
  getPhotos(query: { first: number; after?: string; albumId?: string }): Promise<PhotoPage>;
  /** Where there are no system settings to allow access in: asks again. */
  askAgain?: () => Promise<unknown>;
  /** Where no library can be read: lets the user choose files. Fulfils once they are in it. */
  addPhotos?: () => Promise<void>;
};

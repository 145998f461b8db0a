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

type PhotoPage = { photos: LibraryPhoto[]; endCursor: string; hasNextPage: boolean };

type PhotoAccess = {
  granted: boolean;
  /** The app sees only what the user has chosen for it, and there may be more. */
  canAddPhotos: boolean;
};

/** The photos that the user has on this device, newest first. Without access, reading them fails. */
export type PhotoLibrary = {
  /** Asks the user where the platform still lets the app ask, else gives the present answer. */
  requestAccess(): Promise<PhotoAccess>;
  getAlbums(): Promise<LibraryAlbum[]>;
  getPhotos(query: { first: number; after?: string; albumId?: string }): Promise<PhotoPage>;
  /** Lets the user choose more photos for the app; `watch` tells once they are there. */
  addPhotos(): Promise<{ areAllReadable: boolean }>;
  /** Calls `listener` whenever there are other photos than before; answers the step that ends it. */
  watch(listener: () => void): () => void;
  /** Where the app itself keeps what the user has chosen: the next user of the device must not see it. */
  forgetChoices?: () => void;
  /** Where there are no system settings to allow access in: asks again. */
  askAgain?: () => Promise<unknown>;
};

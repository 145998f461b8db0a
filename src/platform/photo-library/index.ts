import {
  getAlbumsAsync,
  getAssetsAsync,
  getPermissionsAsync,
  MediaType,
  requestPermissionsAsync,
  SortBy,
} from 'expo-media-library/legacy';

import type { PhotoLibrary } from './types';

const photosOnly = [false, ['photo']] satisfies Parameters<typeof getPermissionsAsync>;

// The package's newer calls give each field of each photo by itself, which is slow for a whole library.
export const photoLibrary: PhotoLibrary = {
  async requestAccess() {
    const present = await getPermissionsAsync(...photosOnly);
    // Who has allowed some photos would have to choose them again each time.
    return present.granted ? present : requestPermissionsAsync(...photosOnly);
  },
  getAlbums: () => getAlbumsAsync({ includeSmartAlbums: true }),
  async getPhotos({ first, after, albumId }) {
    const { assets, endCursor, hasNextPage } = await getAssetsAsync({
      first,
      after,
      album: albumId,
      mediaType: MediaType.photo,
      sortBy: SortBy.creationTime,
    });
    return { photos: assets, endCursor, hasNextPage };
  },
};

export type { LibraryAlbum, LibraryPhoto, PhotoLibrary } from './types';

import {
  getAlbumsAsync,
  getAssetsAsync,
  MediaType,
  requestPermissionsAsync,
  SortBy,
} from 'expo-media-library/legacy';

import type { PhotoLibrary } from './types';

// The package's newer calls give each field of each photo by itself, which is slow for a whole library.
export const photoLibrary: PhotoLibrary = {
  requestAccess: () => requestPermissionsAsync(false, ['photo']),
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

export type { LibraryAlbum, LibraryPhoto, PhotoLibrary, PhotoPage } from './types';

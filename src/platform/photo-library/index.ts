import {
  addListener,
  getAlbumsAsync,
  getAssetsAsync,
  getPermissionsAsync,
  MediaType,
  presentPermissionsPickerAsync,
  requestPermissionsAsync,
  SortBy,
  type PermissionResponse,
} from 'expo-media-library/legacy';
import { Platform } from 'react-native';

import { createListeners } from '@/platform/createListeners';

import type { PhotoLibrary } from './types';

const photosOnly = [false, ['photo']] satisfies Parameters<typeof getPermissionsAsync>;

const isLimited = ({ accessPrivileges }: PermissionResponse) => accessPrivileges === 'limited';

const choices = createListeners<[]>();

// The package's newer calls give each field of each photo by itself, which is slow for a whole library.
export const photoLibrary: PhotoLibrary = {
  async requestAccess() {
    const present = await getPermissionsAsync(...photosOnly);
    // Who has allowed some photos would have to choose them again each time.
    const access = present.granted ? present : await requestPermissionsAsync(...photosOnly);
    return { granted: access.granted, canAddPhotos: isLimited(access) };
  },
  async getAlbums() {
    // iPhones refuse the albums to an app that may see some photos only.
    const hasAlbums = Platform.OS !== 'ios' || !isLimited(await getPermissionsAsync(...photosOnly));
    return hasAlbums ? getAlbumsAsync({ includeSmartAlbums: true }) : [];
  },
  async getPhotos({ first, after, albumId }) {
    const { assets, endCursor, hasNextPage } = await getAssetsAsync({
      first,
      after,
      album: albumId,
      mediaType: MediaType.photo,
      sortBy: SortBy.creationTime,
    });
    // Photos of different folders may share a name, by which the app tells them apart.
    const photos = assets.map((photo) => ({ ...photo, filename: `${photo.id}-${photo.filename}` }));
    return { photos, endCursor, hasNextPage };
  },
  async addPhotos() {
    await presentPermissionsPickerAsync(['photo']);
    // iPhones answer as soon as they ask, and tell by themselves what was chosen.
    if (Platform.OS === 'android') choices.tell();
    return { areAllReadable: true };
  },
  watch(listener) {
    const changes = addListener(listener);
    const stopWatching = choices.add(listener);
    return () => {
      changes.remove();
      stopWatching();
    };
  },
};

export type { LibraryAlbum, LibraryPhoto, PhotoLibrary } from './types';

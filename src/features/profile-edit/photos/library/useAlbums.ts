import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { photoLibrary, type LibraryAlbum } from '@/platform/photo-library';

import { getSafeImageUri } from './getSafeImageUri';
import { onDevice, useMediaLibraryPermissions } from './useMediaLibraryPermissions';

/** `preview` is the newest photo. */
export type GalleryAlbum = LibraryAlbum & { preview: string };

async function addPreview(album: LibraryAlbum): Promise<GalleryAlbum[]> {
  const { photos } = await photoLibrary.getPhotos({ first: 1, albumId: album.id });
  const [newest] = photos;
  return newest ? [{ ...album, preview: getSafeImageUri(newest.uri, newest.id) }] : [];
}

/** The albums of the device that hold a photo. */
export async function fetchAlbums(): Promise<GalleryAlbum[]> {
  const albums = await photoLibrary.getAlbums();
  return (await Promise.all(albums.map(addPreview))).flat();
}

export function useAlbums(options?: Partial<UseQueryOptions<GalleryAlbum[]>>) {
  const { data: access } = useMediaLibraryPermissions();
  return useQuery({
    ...onDevice,
    queryKey: ['media', 'albums'],
    queryFn: fetchAlbums,
    enabled: access?.granted === true,
    staleTime: 5000,
    ...options,
  });
}

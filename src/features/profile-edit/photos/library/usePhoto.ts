import { useInfiniteQuery } from '@tanstack/react-query';

import type { PickerAsset } from '@/core/photo';
import { photoLibrary } from '@/platform/photo-library';

import { getSafeImageUri } from './getSafeImageUri';
import type { GalleryAlbum } from './useAlbums';
import { onDevice, useMediaLibraryPermissions } from './useMediaLibraryPermissions';

const PAGE_SIZE = 50;

type Album = Pick<GalleryAlbum, 'id'>;
type Page = { data: PickerAsset[]; nextPage?: string };

async function fetchImages(after?: string, album?: Album): Promise<Page> {
  const { photos, endCursor, hasNextPage } = await photoLibrary.getPhotos({
    first: PAGE_SIZE,
    after,
    albumId: album?.id,
  });
  return {
    data: photos.map((photo) => ({ ...photo, uri: getSafeImageUri(photo.uri, photo.id) })),
    nextPage: hasNextPage ? endCursor : undefined,
  };
}

/** The photos of one album, or of the whole device, newest first. */
export function usePhoto({ album }: { album?: GalleryAlbum }) {
  const { data: access } = useMediaLibraryPermissions();
  return useInfiniteQuery({
    ...onDevice,
    queryKey: ['media', 'photo', 'infinite', { album }],
    queryFn: ({ pageParam }) => fetchImages(pageParam, album),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ nextPage }) => nextPage,
    enabled: access?.granted === true,
    select: ({ pages }) => pages.flatMap(({ data }) => data),
  });
}

import { useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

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

/** Android counts through its pages: a new photo moves the last one of each page onto the next. */
export const joinPages = (pages: Page[]): PickerAsset[] => [
  ...new Map(pages.flatMap(({ data }) => data).map((photo) => [photo.id, photo])).values(),
];

/** The photos of one album, or of the whole device, newest first. */
export function usePhoto({ album }: { album?: GalleryAlbum }) {
  const { data: access } = useMediaLibraryPermissions();
  const isGranted = access?.granted === true;
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!isGranted) return undefined;
    return photoLibrary.watch(() => void queryClient.invalidateQueries({ queryKey: ['media'] }));
  }, [isGranted, queryClient]);

  return useInfiniteQuery({
    ...onDevice,
    queryKey: ['media', 'photo', 'infinite', { album }],
    queryFn: ({ pageParam }) => fetchImages(pageParam, album),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ nextPage }) => nextPage,
    enabled: isGranted,
    select: ({ pages }) => joinPages(pages),
  });
}

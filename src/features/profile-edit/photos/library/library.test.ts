import { photoLibrary } from '@/platform/photo-library';

import { getSafeImageUri } from './getSafeImageUri';
import { fetchAlbums } from './useAlbums';
import { joinPages } from './usePhoto';

jest.mock('@/platform/photo-library', () => ({
  photoLibrary: { getAlbums: jest.fn(), getPhotos: jest.fn() },
}));

test.each([
  ['file:///dcim/1.jpg', '17', 'content://media/external/images/media/17'],
  ['file:///dcim/1.jpg', '17/L0/001', 'file:///dcim/1.jpg'],
  ['file:///dcim/1.jpg', undefined, 'file:///dcim/1.jpg'],
  ['content://media/4', '17', 'content://media/4'],
])('%s with the id %s is read from %s', (uri, id, wanted) =>
  expect(getSafeImageUri(uri, id)).toBe(wanted),
);

test('albums without a photo, such as those of videos, are left out', async () => {
  const albums = ['camera', 'videos'].map((id) => ({ id, title: id, assetCount: 3 }));
  jest.mocked(photoLibrary.getAlbums).mockResolvedValue(albums);
  jest.mocked(photoLibrary.getPhotos).mockImplementation(async ({ albumId }) => ({
    photos: albumId === 'camera' ? [{ id: '9', uri: 'file:///9.jpg' } as never] : [],
    endCursor: '',
    hasNextPage: false,
  }));
  await expect(fetchAlbums()).resolves.toEqual([
    {
      id: 'camera',
      title: 'camera',
      assetCount: 3,
      preview: 'content://media/external/images/media/9',
    },
  ]);
});

test('a photo that a new one has moved onto the next page shows once', () => {
  const page = (...ids: string[]) => ({ data: ids.map((id) => ({ id }) as never) });
  expect(joinPages([page('3', '2'), page('2', '1')]).map(({ id }) => id)).toEqual(['3', '2', '1']);
});

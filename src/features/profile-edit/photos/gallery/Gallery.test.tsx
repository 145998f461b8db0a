import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { photoLibrary } from '@/platform/photo-library';

import { AlbumSelector } from './AlbumSelector';
import { Gallery } from './Gallery';

jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));
jest.mock('@/platform/photo-library', () => ({
  photoLibrary: {
    requestAccess: async () => ({ granted: true, canAddPhotos: false }),
    getAlbums: jest.fn(),
    getPhotos: jest.fn(),
    watch: () => () => undefined,
  },
}));

beforeAll(() => initI18n('ko'));

const photo = { id: '1', uri: 'file:///1.jpg' };

test('photos and albums stay when reading the library anew fails', async () => {
  jest
    .mocked(photoLibrary.getAlbums)
    .mockResolvedValue([{ id: 'a', title: '여행', assetCount: 1 }]);
  jest
    .mocked(photoLibrary.getPhotos)
    .mockResolvedValue({ photos: [photo as never], endCursor: '1', hasNextPage: true });
  const cache = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  notifyManager.setScheduler(queueMicrotask);
  render(
    <QueryClientProvider client={cache}>
      <Gallery isMultiple assets={[]} onSelectAsset={() => undefined} />
      <AlbumSelector onChange={() => undefined} />
    </QueryClientProvider>,
  );
  await screen.findByLabelText('1번째 사진', {}, { timeout: 10_000 });
  await screen.findByText('여행');

  jest.mocked(photoLibrary.getAlbums).mockRejectedValue(new Error('busy'));
  jest.mocked(photoLibrary.getPhotos).mockRejectedValue(new Error('busy'));
  await act(() => cache.invalidateQueries({ queryKey: ['media'] }));
  expect(cache.getQueryState(['media', 'albums'])?.status).toBe('error');
  screen.getByLabelText('1번째 사진');
  screen.getByText('여행');
  cache.clear();
});

import { act } from '@testing-library/react-native';

import { getImageSize } from '@/platform/image-size';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useStoredPhotos } from './useStoredPhotos';

jest.mock('@/platform/image-size', () => ({ getImageSize: jest.fn() }));

test('the photos count as loading until all of them stand there, also one that fails', async () => {
  let answer = (_: object) => undefined as void;
  const getProfileMe = () => new Promise<object>((resolve) => (answer = resolve));
  let fail = () => undefined as void;
  jest
    .mocked(getImageSize)
    .mockImplementation((path) =>
      path === '/one.jpg'
        ? Promise.resolve({ width: 30, height: 40 })
        : new Promise((_, reject) => (fail = () => reject(new Error('unreachable')))),
    );
  const { render } = createTestServices({ profile: { getProfileMe } });
  const { now } = await render(useStoredPhotos);
  expect(now().isLoading).toBe(true);

  const images = ['/one.jpg', '/two.jpg', '/default_profile_image.jpg'].map((path) => ({ path }));
  await act(async () => answer({ data: { profile: { images, property: {} } } }));
  expect(now()).toEqual({ storedPhotos: [], isLoading: true });

  await act(async () => fail());
  expect(now().isLoading).toBe(false);
  expect(now().storedPhotos.map(({ uri, width }) => [uri, width])).toEqual([
    ['/one.jpg', 30],
    ['/two.jpg', 0],
  ]);
});

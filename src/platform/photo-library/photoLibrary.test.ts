import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library/legacy';

import { photoLibrary } from './index';

jest.mock('expo-media-library/legacy', () => ({
  MediaType: {},
  SortBy: {},
  getPermissionsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(),
}));

beforeEach(jest.clearAllMocks);

test.each([
  ['who has allowed some photos is not asked to choose them anew', true, 0],
  ['who has allowed none is asked', false, 1],
])('%s', async (_, granted, questions) => {
  jest.mocked(getPermissionsAsync).mockResolvedValue({ granted } as never);
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted: true } as never);

  expect(await photoLibrary.requestAccess()).toEqual({ granted: true });
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(questions);
});

import { act } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useFavorPreference } from './useFavorPreference';

const stored = { genders: ['M' as const], minAge: 20, maxAge: 30 };

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open() {
  const putProfile = jest.fn(async (_: object) => ({ data: {} }));
  const { client, render } = createTestServices({ profile: { putProfile } });
  client.setQueryData(createQueryKey('MyProfile'), { data: { profile: { preference: stored } } });
  const { now, unmount } = await render(() => useFavorPreference(stored));
  return {
    putProfile,
    change: (fields: Parameters<ReturnType<typeof now>>[0]) => now()(fields),
    unmount,
  };
}

test('changes that follow one another are sent once, with all that was stored', async () => {
  const { putProfile, change } = await open();
  change({ minAge: 21 });
  await act(() => jest.advanceTimersByTimeAsync(400));
  change({ minAge: 22 });
  change({ genders: ['F', 'M'] });
  await act(() => jest.advanceTimersByTimeAsync(499));
  expect(putProfile).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(putProfile.mock.calls).toEqual([
    [{ preference: { genders: ['F', 'M'], minAge: 22, maxAge: 30 } }],
  ]);
});

test('a screen that is left sends what still waits', async () => {
  const { putProfile, change, unmount } = await open();
  change({ maxAge: 45 });
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(putProfile).toHaveBeenCalledWith({ preference: { ...stored, maxAge: 45 } });
});

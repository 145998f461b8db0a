import { act, renderHook } from '@testing-library/react-native';

import { removeAllStored } from '@/core/storage';

import { findBannerKind, type BannerKind } from './bannerKind';
import { useNotificationBanner } from './useNotificationBanner';

beforeEach(async () => {
  await removeAllStored();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function showBanner(first: BannerKind) {
  const { result, rerender } = renderHook(useNotificationBanner, { initialProps: first });
  await wait(0);
  return {
    banner: () => result.current,
    change: async (kind: BannerKind) => {
      rerender(kind);
      await wait(0);
    },
  };
}

test.each([
  [false, false, 'devicePermission'],
  [true, false, 'appSetting'],
  [undefined, false, 'appSetting'],
  [true, undefined, 'none'],
  [undefined, true, 'none'],
] as const)('permission %s and setting %s: %s', (isPermitted, communityActivity, kind) => {
  expect(findBannerKind({ isPermitted, communityActivity })).toBe(kind);
});

test('one card fades out with its own texts before the other comes', async () => {
  const { banner, change } = await showBanner('devicePermission');
  expect(banner()).toMatchObject({ isShown: true, shownKind: 'devicePermission' });
  await change('appSetting');
  expect(banner()).toMatchObject({ isShown: false, shownKind: 'devicePermission' });
  await wait(500);
  expect(banner()).toMatchObject({ isShown: true, shownKind: 'appSetting' });
  await change('none');
  expect(banner().isShown).toBe(false);
});

test('a closed card never comes back', async () => {
  const { banner, change } = await showBanner('devicePermission');
  await act(async () => banner().close());
  await change('appSetting');
  await wait(500);
  expect(banner().isShown).toBe(false);
  expect((await showBanner('devicePermission')).banner().isShown).toBe(false);
});

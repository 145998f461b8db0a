import { act } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';

import { initI18n } from '@/core/i18n';
import { getAppState, watchAppState } from '@/platform/app-state';
import { deviceLinking } from '@/platform/linking';
import { deviceLocation } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import type { BottomSheetOption } from '@/ui/sheets';

import { useLocationUpdateFlow } from './useLocationUpdateFlow';

jest.mock('@/platform/app-state');
jest.mock('@/platform/location', () => ({
  deviceLocation: { isServiceOn: jest.fn(), getPosition: jest.fn() },
}));
jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}));
jest.mock('@/platform/linking', () => ({
  deviceLinking: { openAppSettings: jest.fn(), openLocationSettings: jest.fn() },
}));
const mockOpen = jest.fn<void, [BottomSheetOption]>();
const mockClose = jest.fn<void, []>();
jest.mock('@/ui/sheets/useOwnSheet', () => ({
  useOwnSheet: () => ({ open: mockOpen, close: mockClose }),
}));

const DELAY = 600;
const seoul = { latitude: 37.5665, longitude: 126.978 };
const store = jest.fn();
const fallback = jest.fn();

let tellAppState: (state: AppStateStatus) => void;

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
  jest.mocked(getAppState).mockReturnValue('active');
  jest.mocked(watchAppState).mockImplementation((listener) => {
    tellAppState = listener;
    return () => undefined;
  });
  jest.mocked(deviceLocation.isServiceOn).mockResolvedValue(true);
  jest.mocked(deviceLocation.getPosition).mockResolvedValue({ coords: seoul });
  jest.mocked(permissions.request).mockResolvedValue('granted');
  jest.mocked(deviceLinking.openLocationSettings).mockResolvedValue(true);
  store.mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

const comeBack = () =>
  act(async () => {
    tellAppState('background');
    tellAppState('active');
    await jest.advanceTimersByTimeAsync(0);
  });

async function startFlow() {
  const { render, toast } = createTestServices({});
  const flow = await render(() =>
    useLocationUpdateFlow({
      locationFailureBottomSheetDelay: DELAY,
      onUpdateCoordinates: store,
      onLocationFallback: fallback,
    }),
  );
  const request = async () => {
    act(() => flow.now().handleRequestLocation());
    await pass();
  };
  return { ...flow, request, toast };
}

const titles = () => mockOpen.mock.calls.map(([{ title }]) => title);

test('a position is stored once, however often the bar is pressed meanwhile', async () => {
  const { request, now, toast } = await startFlow();
  let finish = () => undefined as void;
  store.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  await request();
  await request();
  expect(now().isLoading).toBe(true);
  finish();
  await pass();
  expect(store.mock.calls).toEqual([[seoul.latitude, seoul.longitude]]);
  expect(toast.mock.calls).toEqual([[{ type: 'positive', message: '위치가 업데이트되었어요' }]]);
  expect(now().isLoading).toBe(false);
});

test.each([
  ['no position can be had', () => jest.mocked(deviceLocation.getPosition), '일시적인 오류가', 1],
  ['the server refuses the position', () => store, '위치 업데이트에 실패했어요', 0],
])('when %s, a toast tells it and no sheet opens', async (_, failing, message, fallbacks) => {
  failing().mockRejectedValue(new Error('no'));
  const { request, now, toast } = await startFlow();
  await request();
  await pass(DELAY);
  expect(toast.mock.calls).toEqual([
    [{ type: 'negative', message: expect.stringContaining(message) }],
  ]);
  expect(fallback).toHaveBeenCalledTimes(fallbacks);
  expect(mockOpen).not.toHaveBeenCalled();
  expect(now().isLoading).toBe(false);
});

test('location services that are off are switched on in the settings, then it tries again', async () => {
  jest.mocked(deviceLocation.isServiceOn).mockResolvedValueOnce(false);
  const { request } = await startFlow();
  // The permission is known to be given, so coming back alone would start nothing.
  jest.mocked(deviceLocation.isServiceOn).mockResolvedValueOnce(true);
  await request();
  expect(permissions.request).not.toHaveBeenCalled();
  await pass(DELAY - 1);
  expect(titles()).toEqual([]);
  await pass(1);
  expect(titles()).toEqual(['GPS를 켜주세요']);

  const [sheet] = mockOpen.mock.calls[0] ?? [];
  await act(async () => expect(await sheet?.primaryButton?.onPress()).toBe(true));
  expect(deviceLinking.openLocationSettings).toHaveBeenCalled();
  expect(store).not.toHaveBeenCalled();
  await comeBack();
  expect(store).toHaveBeenCalledTimes(1);
  await comeBack();
  expect(store).toHaveBeenCalledTimes(1);
});

test('a position takes away the sheet that led to it', async () => {
  jest.mocked(permissions.request).mockResolvedValueOnce('denied');
  const { request } = await startFlow();
  await request();
  await pass(DELAY);
  expect(mockClose).not.toHaveBeenCalled();
  await comeBack();
  expect(store).toHaveBeenCalledTimes(1);
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('a newer failure takes the place of one whose sheet still waits; leaving drops both', async () => {
  const { request, unmount } = await startFlow();
  jest.mocked(deviceLocation.isServiceOn).mockResolvedValueOnce(false);
  jest.mocked(permissions.request).mockResolvedValue('denied');
  await request();
  await pass(DELAY / 2);
  await request();
  await pass(DELAY);
  expect(titles()).toEqual(['위치 접근 권한이 필요해요']);

  await request();
  unmount();
  await pass(DELAY);
  expect(titles()).toHaveLength(1);
});

import { act } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';

import { userEvent } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { getDistance } from '@/core/getDistance';
import { initI18n } from '@/core/i18n';
import { getAppState, watchAppState } from '@/platform/app-state';
import { deviceLocation } from '@/platform/location';
import { permissions, type PermissionAnswer } from '@/platform/permissions';

import { createTestServices } from './__tests__/createTestServices';
import { useAutoLocationSync } from './useAutoLocationSync';
import { useLocation } from './useLocation';
import { useMessagingPermission } from './useMessagingPermission';

jest.mock('@/platform/app-state');
jest.mock('@/platform/location', () => ({
  deviceLocation: { isServiceOn: jest.fn(), getPosition: jest.fn() },
}));
jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}));

const HOUR = 3_600_000;
const seoul = { latitude: 37.5665, longitude: 126.978 };
/** One degree of latitude is about 111.2 kilometres. */
const northOf = ({ latitude, longitude }: typeof seoul, metres: number) => ({
  latitude: latitude + metres / 111_194.93,
  longitude,
});

let tellAppState: (state: AppStateStatus) => void;

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
  jest.spyOn(userEvent, 'putUserProperties').mockReturnValue();
  jest.mocked(getAppState).mockReturnValue('active');
  jest.mocked(watchAppState).mockImplementation((listener) => {
    tellAppState = listener;
    return () => undefined;
  });
  jest.mocked(deviceLocation.isServiceOn).mockResolvedValue(true);
  jest.mocked(deviceLocation.getPosition).mockResolvedValue({ coords: seoul });
  answerWith({ preciseLocation: 'granted' });
});
afterEach(() => jest.useRealTimers());

function answerWith(answers: Partial<Record<string, PermissionAnswer>>) {
  const answer = async (permission: string) => answers[permission] ?? 'denied';
  jest.mocked(permissions.check).mockImplementation(answer);
  jest.mocked(permissions.request).mockImplementation(answer);
}

test('distances are in metres', () => {
  expect(getDistance(37.5665, 126.978, 35.1796, 129.0756)).toBeCloseTo(325_000, -4);
});

describe('one position fix', () => {
  const locate = async (calls = 1) => {
    const { toast, render } = createTestServices({});
    const { now } = await render(() => useLocation());
    const onPosition = jest.fn();
    const onFailure = jest.fn();
    await act(async () => {
      for (let call = 0; call < calls; call += 1) {
        void now().getLocation({ onPosition, onFailure });
      }
      await jest.advanceTimersByTimeAsync(60_000);
    });
    return { toast, onPosition, failures: onFailure.mock.calls.flat() as unknown[] };
  };

  test('two calls in quick succession give one', async () => {
    const { onPosition, failures } = await locate(2);
    expect(onPosition.mock.calls).toEqual([[{ coords: seoul }]]);
    expect(failures).toEqual([]);
    expect(userEvent.putUserProperties).toHaveBeenCalledWith({
      is_agree_location_permission: true,
    });
  });

  test.each([
    ['gpsNotOn', () => jest.mocked(deviceLocation.isServiceOn).mockResolvedValue(false)],
    ['locationUnavailable', () => jest.mocked(deviceLocation.isServiceOn).mockRejectedValue('?')],
    ['permissionNotOn', () => answerWith({})],
    ['locationUnavailable', () => jest.mocked(deviceLocation.getPosition).mockRejectedValue('?')],
    [
      'locationUnavailable',
      () => jest.mocked(deviceLocation.getPosition).mockReturnValue(new Promise(() => undefined)),
    ],
  ])('%s is the one failure told', async (failure, arrange) => {
    arrange();
    const { failures, onPosition, toast } = await locate();
    expect(failures).toEqual([failure]);
    expect(onPosition).not.toHaveBeenCalled();
    expect(toast).not.toHaveBeenCalled();
  });

  test('a position that is only approximate is explained', async () => {
    answerWith({ approximateLocation: 'granted' });
    const { failures, toast } = await locate();
    expect(failures).toEqual(['permissionNotOn']);
    expect(toast).toHaveBeenCalledWith({
      type: 'warn',
      message: '정확한 위치를 사용하도록 설정해주세요',
    });
  });
});

describe('the profile follows the user', () => {
  const putLocation = jest.fn();

  const openTabs = async ({ syncLocation = true, stored = true } = {}) => {
    putLocation.mockResolvedValue({ data: {} });
    const { client, render } = createTestServices({ profile: { putLocation } });
    client.setQueryData(createQueryKey('UserSetting'), { syncLocation });
    client.setQueryData(createQueryKey('LocationPermission'), true);
    client.setQueryData(createQueryKey('MyProfile'), {
      data: { user: { id: 1, ...(stored && { location: seoul }) } },
    });
    await render(useAutoLocationSync);
  };
  const away = async (ms: number) => {
    act(() => tellAppState('background'));
    jest.setSystemTime(Date.now() + ms);
    await act(async () => tellAppState('active'));
  };
  const moveTo = (metres: number) =>
    jest.mocked(deviceLocation.getPosition).mockResolvedValue({ coords: northOf(seoul, metres) });

  test.each([
    [99, 0],
    [100.1, 1],
  ])('%d metres away sends %d locations', async (metres, times) => {
    moveTo(metres);
    await openTabs();
    expect(putLocation).toHaveBeenCalledTimes(times);
    if (times === 0) return;
    const { latitude: lat, longitude: lon } = northOf(seoul, metres);
    expect(putLocation).toHaveBeenCalledWith({
      country: 'KR',
      prevLat: seoul.latitude,
      prevLon: seoul.longitude,
      lat,
      lon,
    });
  });

  test('the first location of a profile is always sent', async () => {
    await openTabs({ stored: false });
    expect(putLocation).toHaveBeenCalledWith({
      country: 'KR',
      lat: seoul.latitude,
      lon: seoul.longitude,
    });
  });

  test('a return after an hour takes another fix, an earlier one does not', async () => {
    await openTabs();
    await away(HOUR - 1);
    expect(deviceLocation.getPosition).toHaveBeenCalledTimes(1);
    await away(HOUR);
    expect(deviceLocation.getPosition).toHaveBeenCalledTimes(2);
  });

  test('nothing is looked up when the user has switched it off', async () => {
    await openTabs({ syncLocation: false });
    await away(2 * HOUR);
    expect(deviceLocation.getPosition).not.toHaveBeenCalled();
  });
});

test.each<[string, PermissionAnswer, PermissionAnswer, boolean, number]>([
  ['granted before', 'granted', 'denied', true, 0],
  ['granted on asking', 'undetermined', 'granted', true, 1],
  ['refused', 'denied', 'denied', false, 1],
])('notifications %s', async (_case, before, asked, flag, prompts) => {
  jest.mocked(permissions.check).mockResolvedValue(before);
  jest.mocked(permissions.request).mockResolvedValue(asked);
  const { now } = await createTestServices({}).render(() =>
    useMessagingPermission({ enabled: true }),
  );
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(now().isAgreeNotificationPermission).toBe(flag);
  expect(permissions.request).toHaveBeenCalledTimes(prompts);
});

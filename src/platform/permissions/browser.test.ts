import { permissions } from './index.web';

/** A browser that never finds a position. As the standard says, a `timeout` runs from the user's yes. */
function openBrowser({ tellsOfChange }: { tellsOfChange: boolean }) {
  const status: { state: PermissionState; onchange?: () => void } = { state: 'prompt' };
  let search: () => void = () => undefined;
  const getCurrentPosition: Geolocation['getCurrentPosition'] = (_, fail, { timeout } = {}) => {
    const error = { code: 3, PERMISSION_DENIED: 1 } as GeolocationPositionError;
    if (timeout !== undefined) search = () => setTimeout(() => fail?.(error), timeout);
  };
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { permissions: { query: async () => status }, geolocation: { getCurrentPosition } },
  });
  return {
    allow() {
      search();
      if (!tellsOfChange) return;
      status.state = 'granted';
      status.onchange?.();
    },
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [true, 0],
  [false, 1000],
])('asking waits for the user and not for a position (change told: %s)', async (tells, wait) => {
  const browser = openBrowser({ tellsOfChange: tells });
  const answered = jest.fn();
  void permissions.request('preciseLocation').then(answered);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(answered).not.toHaveBeenCalled();
  browser.allow();
  await jest.advanceTimersByTimeAsync(wait);
  expect(answered).toHaveBeenCalledWith('granted');
});

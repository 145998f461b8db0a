import { act, renderHook } from '@testing-library/react-native';

import { useUserConnectingInformation } from './useUserConnectingInformation';

const now = new Date('2026-05-01T12:00:00Z');
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** As the server writes it: without a zone. */
const ago = (ms: number) => new Date(now.getTime() - ms).toISOString().slice(0, 19);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const read = ({
  isConnecting,
  isConnectedADayAgo,
}: ReturnType<typeof useUserConnectingInformation>) =>
  isConnecting ? 'connecting' : isConnectedADayAgo ? 'today' : 'away';

test.each([
  ['5 minutes ago', { lastActivityAt: ago(5 * MINUTE) }, 'connecting'],
  ['at the last moment of the window', { lastActivityAt: ago(10 * MINUTE) }, 'connecting'],
  [
    'with a shorter window',
    { lastActivityAt: ago(5 * MINUTE), connectingLteStandardSeconds: 60 },
    'today',
  ],
  ['as a friend', { lastActivityAt: ago(MINUTE), relation: 'connection' as const }, 'today'],
  ['20 hours ago', { lastActivityAt: ago(20 * HOUR) }, 'today'],
  ['26 hours ago', { lastActivityAt: ago(26 * HOUR) }, 'away'],
  ['never', {}, 'away'],
])('a person who was there %s', (_, activity, status) => {
  const { result } = renderHook(() => useUserConnectingInformation(activity));
  expect(read(result.current)).toBe(status);
});

test('a person stops being connected while the card is shown', () => {
  const { result } = renderHook(() =>
    useUserConnectingInformation({ lastActivityAt: ago(5 * MINUTE) }),
  );
  act(() => jest.advanceTimersByTime(5 * MINUTE));
  expect(read(result.current)).toBe('connecting');
  act(() => jest.advanceTimersByTime(1));
  expect(read(result.current)).toBe('today');
});

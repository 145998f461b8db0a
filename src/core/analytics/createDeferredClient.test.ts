/*
 * Checks that a deferred client starts its service late, replays the waiting calls in order and
 * stays quiet when no service comes. The service and `connect` are mocks that are reset before
 * each test, so every test first sets what `connect` yields. It then logs and lets fake time pass
 * through `untilIdle`, which triggers the start.
 */
import type { AnalyticsClient } from '@/platform/analytics/types';

import { createDeferredClient } from './createDeferredClient';

const service = { log: jest.fn(), logout: jest.fn() };
const connect = jest.fn<Promise<AnalyticsClient | undefined>, []>();
const reportFailure = jest.fn();

beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, so `connect` has resolved and the
 * waiting calls have run before the next assertion.
 */
const untilIdle = () => jest.advanceTimersByTimeAsync(100);

test('calls wait for the service and keep their order, even when one fails', async () => {
  connect.mockResolvedValue(service as unknown as AnalyticsClient);
  service.log.mockImplementationOnce(() => {
    throw new Error('refused');
  });
  const client = createDeferredClient(connect, reportFailure);
  client.log('first');
  client.log('second');
  expect(connect).not.toHaveBeenCalled();

  await untilIdle();
  client.log('third');
  expect(service.log.mock.calls.map(([name]: unknown[]) => name)).toEqual([
    'first',
    'second',
    'third',
  ]);
  expect(reportFailure).toHaveBeenCalledTimes(1);
  expect(connect).toHaveBeenCalledTimes(1);
});

test.each([
  ['has no key', () => connect.mockResolvedValue(undefined), 0],
  ['cannot start', () => connect.mockRejectedValue(new Error('no service')), 1],
])('a service that %s takes its calls in silence', async (_, prepare, reports) => {
  prepare();
  const client = createDeferredClient(connect, reportFailure);
  client.log('before');
  await untilIdle();
  expect(() => client.log('after')).not.toThrow();
  expect(reportFailure).toHaveBeenCalledTimes(reports);
});

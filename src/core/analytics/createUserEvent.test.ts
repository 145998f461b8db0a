/*
 * Checks which services each user event reaches, in what order and with which values. `setUp`
 * builds four recording clients that write into one shared list, so the order across services is
 * visible and not just the calls of each. One target can be made to throw, which shows that the
 * fan-out goes on without it.
 */
import type { AnalyticsClient } from '@/platform/analytics/types';

import { createUserEvent } from './createUserEvent';
import type { UserEventTargetName } from './createUserEvent';

/** Writes down "<target>.<operation>" and the values of each call. */
function setUp(failing?: UserEventTargetName) {
  const calls: unknown[][] = [];
  const reportFailure = jest.fn();
  const client = (target: UserEventTargetName) =>
    new Proxy({} as AnalyticsClient, {
      // Whatever property is read becomes a recording function, so the fake needs no list of the
      // client's operations.
      get:
        (_, operation: string) =>
        (...values: unknown[]) => {
          // Throws before recording, so a failing target leaves no entry in `calls`.
          if (target === failing) throw new Error('client failed');
          calls.push([`${target}.${operation}`, ...values]);
        },
    });
  const userEvent = createUserEvent(
    {
      amplitude: client('amplitude'),
      firebase: client('firebase'),
      braze: client('braze'),
      singular: client('singular'),
    },
    reportFailure,
  );
  return { userEvent, calls, names: () => calls.map(([name]) => name), reportFailure };
}

type UserEvent = ReturnType<typeof createUserEvent>;

// The user id '0' is a non-empty text and therefore truthy, so it takes the branch with properties
// and not the logout.
test.each<[string, (userEvent: UserEvent) => void, string[]]>([
  ['an event, by default', (e) => e.log('a'), ['amplitude.log', 'firebase.log']],
  ['an event without targets', (e) => e.log('a', {}, []), []],
  [
    'an event with an unknown target',
    (e) => e.log('a', {}, ['amplitude', 'unknown' as never]),
    ['amplitude.log'],
  ],
  ['a conversion', (e) => e.conversion('a', ['singular']), ['singular.sendConversion']],
  [
    'a user with properties',
    (e) => e.updateUserProperties('0', {}),
    ['amplitude', 'firebase', 'braze', 'singular'].map((name) => `${name}.updateUserProperties`),
  ],
  [
    'the end of a session',
    (e) => e.updateUserProperties(''),
    ['amplitude', 'firebase', 'braze', 'singular'].map((name) => `${name}.logout`),
  ],
])('%s reaches its services in order', (_, act, names) => {
  const setting = setUp();
  act(setting.userEvent);
  expect(setting.names()).toEqual(names);
});

test('a purchase reaches all services, without a signature as an empty text', () => {
  const { userEvent, calls, names } = setUp();
  userEvent.logPurchase('order', 'pack', 1100, 'KRW', 'receipt', {});
  expect(names()).toEqual(
    ['amplitude', 'firebase', 'singular', 'braze'].map((name) => `${name}.logPurchase`),
  );
  // `slice(1)` drops the recorded name; the seventh value is the default of `signature`, which the
  // caller left out.
  expect(calls[0]?.slice(1)).toEqual(['order', 'pack', 1100, 'KRW', 'receipt', {}, '']);
});

test('a failing service is reported and stops neither the others nor the caller', () => {
  const { userEvent, names, reportFailure } = setUp('amplitude');
  userEvent.log('a');
  expect(names()).toEqual(['firebase.log']);
  expect(reportFailure).toHaveBeenCalledWith(new Error('client failed'), 'amplitude');
});

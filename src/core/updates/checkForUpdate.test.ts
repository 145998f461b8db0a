import { getStoredObject, removeAllStored, setStoredObject } from '@/core/storage';
import { updateRuntime } from '@/platform/updates';

import { checkForUpdate } from './checkForUpdate';
import { readPolicy, sanitizeRecheck, sanitizeTimeout } from './updatePolicy';

jest.mock('@/platform/updates', () => ({
  updateRuntime: { check: jest.fn(), download: jest.fn(async () => undefined) },
}));
jest.mock('@/platform/secure-store');

const now = new Date('2026-05-01T00:00:00Z').getTime();
const day = 86400000;
const key = 'ota.policyConfig';

const checkTakes = (ms: number, isAvailable: boolean) =>
  jest
    .mocked(updateRuntime.check)
    .mockImplementation(
      () => new Promise((resolve) => setTimeout(() => resolve({ isAvailable }), ms)),
    );

const serverAnswers = (body: object | null, status = 200) => {
  global.fetch = jest.fn(async () => {
    if (!body) throw new Error('offline');
    return { ok: status < 300, json: async () => body };
  }) as unknown as typeof fetch;
};

async function startAndMeasure() {
  let result: unknown = 'waiting';
  void checkForUpdate('https://kr.example').then((answer) => (result = answer));
  const startedAt = Date.now();
  while (result === 'waiting') await jest.advanceTimersByTimeAsync(100);
  return { result, waited: Date.now() - startedAt };
}

beforeEach(async () => {
  jest.useFakeTimers({ now });
  await removeAllStored();
  jest.clearAllMocks();
});

test('a check that answers in time decides', async () => {
  checkTakes(2000, true);
  expect((await startAndMeasure()).result).toEqual({ isAvailable: true });
});

test('a server that says to skip lets this start go on and the next ones not wait', async () => {
  checkTakes(60000, true);
  serverAnswers({ data: { skip: true } });
  expect((await startAndMeasure()).waited).toBeLessThanOrEqual(3200);
  expect(await getStoredObject(key)).toMatchObject({ timeoutMs: 3000 });
  expect((await startAndMeasure()).waited).toBeLessThanOrEqual(100);

  await jest.advanceTimersByTimeAsync(60000);
  expect(updateRuntime.download).toHaveBeenCalled();
});

test('a server that says to wait is obeyed, up to twenty seconds', async () => {
  checkTakes(15000, true);
  serverAnswers({ skip: false, timeoutMs: 99999 });
  expect((await startAndMeasure()).result).toEqual({ isAvailable: true });
  expect(await getStoredObject(key)).toMatchObject({ timeoutMs: 20000 });
});

test.each([
  ['a server error', {}, 500],
  ['no network', null, 0],
])('%s stores nothing and starts the app', async (_, body, status) => {
  checkTakes(60000, false);
  serverAnswers(body, status);
  expect((await startAndMeasure()).result).toBeNull();
  expect(await getStoredObject(key)).toBeUndefined();
});

test('a check that fails starts the app at once', async () => {
  jest.mocked(updateRuntime.check).mockRejectedValue(new Error('no runtime'));
  expect(await startAndMeasure()).toMatchObject({ result: null, waited: 100 });
});

test.each([
  ['nothing stored', undefined, { isCoolingDown: false, waitMs: 3000 }],
  [
    'a running cooldown',
    { setAt: now - 1, nextAt: now + 1, timeoutMs: 500 },
    { isCoolingDown: true, waitMs: 1000 },
  ],
  [
    'an ended cooldown',
    { setAt: now - 2, nextAt: now - 1 },
    { isCoolingDown: false, waitMs: 3000 },
  ],
  [
    'a clock that went back',
    { setAt: now + 1, nextAt: now + 2 },
    { isCoolingDown: false, waitMs: 3000 },
  ],
  [
    'a cooldown beyond a day',
    { setAt: now, nextAt: now + day + 1 },
    { isCoolingDown: false, waitMs: 3000 },
  ],
])('policy with %s', (_, stored, expected) => {
  expect(readPolicy(stored, now)).toEqual(expected);
});

test('waits and cooldowns stay within their bounds', () => {
  expect([NaN, 10, 5000, 1e9].map(sanitizeTimeout)).toEqual([3000, 1000, 5000, 20000]);
  expect([undefined, -1, 5000, 2 * day].map(sanitizeRecheck)).toEqual([600000, 600000, 5000, day]);
});

test('the policy survives as stored until it is replaced', async () => {
  await setStoredObject(key, { setAt: now, nextAt: now, timeoutMs: 5000 });
  checkTakes(4500, true);
  expect((await startAndMeasure()).result).toEqual({ isAvailable: true });
});

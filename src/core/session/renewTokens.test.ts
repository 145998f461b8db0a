import { timeIsUp } from '@/core/raceTimeout';
import { sleep } from '@/core/sleep';
import { getStoredString, removeAllStored, setStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { createTokenRenewal } from './renewTokens';

jest.mock('@/platform/secure-store');

const store = async (n: number) => {
  await setStoredString(storeKey.accessToken, `a${n}`);
  await setStoredString(storeKey.refreshToken, `r${n}`);
};

const answer = async () => ({
  data: { accessToken: 'called', refreshToken: 'r3', userState: 'active' as const },
});

/** The locks of a browser: what one window has claimed, no other gets. */
function shareStore() {
  const taken = new Set<string>();
  jest.replaceProperty(secureStore, 'isShared', true);
  jest.spyOn(secureStore, 'claim').mockImplementation(async (secret) => {
    if (taken.has(secret)) return undefined;
    taken.add(secret);
    return () => void taken.delete(secret);
  });
}

/** Each window of the app renews by itself. */
const renewTokens = (...request: Parameters<ReturnType<typeof createTokenRenewal>>) =>
  createTokenRenewal()(...request);

const run = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a phone asks the server, whatever is stored', async () => {
  await store(2);
  expect((await renewTokens('r1', answer)).accessToken).toBe('called');
});

test('those of one window who need new tokens at the same time share one call', async () => {
  await store(1);
  const renew = createTokenRenewal();
  const call = jest.fn(async () => {
    await sleep(300);
    return answer();
  });
  const both = Promise.all([renew('r1', call), renew('r1', call)]);
  await run(500);
  expect((await both).map(({ refreshToken }) => refreshToken)).toEqual(['r3', 'r3']);
  expect(call).toHaveBeenCalledTimes(1);
});

describe('an answer that comes after eleven seconds', () => {
  /** A server that lets nobody use a token twice. */
  async function startSlowly() {
    await store(1);
    const renew = createTokenRenewal();
    const call = jest.fn(async ({ refreshToken }: { refreshToken: string }) => {
      if (call.mock.calls.length > 1) throw new Error(`${refreshToken} used again`);
      await sleep(11_000);
      return answer();
    });
    const inTime = renew('r1', call).catch((error: unknown) => error);
    await run(10_000);
    expect(await inTime).toBe(timeIsUp);
    return { call, renew };
  }

  test.each(['r1', 'r3'])('still gives its tokens to the next who brings %p', async (held) => {
    const { call, renew } = await startSlowly();
    await run(1000);
    expect(await getStoredString(storeKey.refreshToken)).toBe('r3');
    expect(await renew(held, call)).toMatchObject({ refreshToken: 'r3' });
    expect(call).toHaveBeenCalledTimes(1);
  });

  test('reaches whoever tries again before it', async () => {
    const { call, renew } = await startSlowly();
    const again = renew('r1', call);
    await run(1100);
    expect(await again).toMatchObject({ refreshToken: 'r3' });
  });

  test('signs nobody in who has signed out meanwhile', async () => {
    await startSlowly();
    await removeAllStored();
    await run(1000);
    expect(await getStoredString(storeKey.refreshToken)).toBe('');
  });
});

test('a call that hangs is followed by another at the next try', async () => {
  await store(1);
  const renew = createTokenRenewal();
  renew('r1', () => new Promise(() => undefined)).catch(() => undefined);
  await run(10_000);
  const again = renew('r1', answer);
  await run(3100);
  expect(await again).toMatchObject({ refreshToken: 'r3' });
});

describe('the windows of a browser', () => {
  beforeEach(shareStore);
  afterEach(() => jest.restoreAllMocks());

  test('use a refresh token once', async () => {
    await store(1);
    const call = jest.fn(async () => {
      await sleep(3000);
      return answer();
    });
    const both = Promise.all([renewTokens('r1', call), renewTokens('r1', call)]);
    await run(3100);
    expect((await both).map(({ refreshToken }) => refreshToken)).toEqual(['r3', 'r3']);
    expect(call).toHaveBeenCalledTimes(1);
  });

  test('take over the tokens of one that has lost its patience with them', async () => {
    await store(1);
    const renewal = renewTokens('r1', async () => {
      await store(5);
      return answer();
    });
    expect(await renewal).toMatchObject({ refreshToken: 'r5', isStored: true });
  });

  test('take over a call that has failed in another one', async () => {
    await store(1);
    const failing = renewTokens('r1', () => Promise.reject(new Error('offline')));
    await expect(failing).rejects.toThrow('offline');
    expect((await renewTokens('r1', answer)).accessToken).toBe('called');
  });

  test('heed no late refusal once the user has signed in again in another one', async () => {
    await store(1);
    const renewal = renewTokens('r1', async () => {
      await store(5);
      throw new Error('refused');
    });
    expect(await renewal).toMatchObject({ refreshToken: 'r5', isStored: true });
  });

  test('wait ten seconds for one that is asleep over its call', async () => {
    await store(1);
    renewTokens('r1', () => new Promise(() => undefined)).catch(() => undefined);
    await run(0);
    const call = jest.fn(answer);
    const awake = renewTokens('r1', call);
    await run(9000);
    expect(call).not.toHaveBeenCalled();
    await run(1100);
    expect((await awake).accessToken).toBe('called');
  });

  test('hear from the server that another one has signed out', async () => {
    await store(1);
    await renewTokens('r1', answer);
    await removeAllStored();
    const ended = renewTokens('r1', () => Promise.reject(new Error('refused')));
    await expect(ended).rejects.toThrow('refused');
  });
});

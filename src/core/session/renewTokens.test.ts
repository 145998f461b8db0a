import { removeAllStored, setStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { renewTokens } from './renewTokens';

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
  secureStore.isShared = true;
  secureStore.claim = async (secret) => {
    if (taken.has(secret)) return undefined;
    taken.add(secret);
    return () => void taken.delete(secret);
  };
}

const run = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a phone asks the server, whatever is stored', async () => {
  await store(2);
  expect((await renewTokens('r1', answer)).accessToken).toBe('called');
});

describe('the windows of a browser', () => {
  beforeEach(shareStore);

  test('use a refresh token once, though the storage tells of the new one late', async () => {
    await store(1);
    const call = jest.fn(answer);
    const first = renewTokens('r1', call);
    await run(0);
    const second = renewTokens('r1', call);
    await run(3000);
    expect((await first).accessToken).toBe('called');
    await store(2);
    await run(100);
    expect(await second).toMatchObject({ accessToken: 'a2', isStored: true });
    expect(call).toHaveBeenCalledTimes(1);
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
    void renewTokens('r1', () => new Promise(() => undefined));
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

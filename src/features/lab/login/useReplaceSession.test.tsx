import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ApiClient, DataSourceContext, queryClient } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { SessionContext, type Session } from '@/core/session';

import { useReplaceSession } from './useReplaceSession';

jest.mock('@/platform/secure-store');

const record = { accessToken: 'a', refreshToken: 'r', userState: 'active', userId: 9 };
const accepted = { status: 200, data: { data: { ...record, userStateMeta: null } } };

function start(answer: typeof accepted | ReturnType<typeof refuse>, hasSigninUserSession: boolean) {
  const steps: unknown[] = [];
  const session: Partial<Session> = {
    hasSigninUserSession,
    revokeSession: async () => {
      await Promise.resolve();
      steps.push('signed out');
    },
    storeSession: async (fields) => void steps.push(fields),
  };
  const { adapter } = createTestServer(() => answer);
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });
  const { result } = renderHook(() => useReplaceSession(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <DataSourceContext value={{ apiClient }}>
          <SessionContext value={session as Session}>{children}</SessionContext>
        </DataSourceContext>
      </QueryClientProvider>
    ),
  });
  /** Gives the failure, if there is one. */
  const replace = async () => {
    let failure: unknown;
    await act(async () => {
      result.current
        .replaceSession({ phoneVerificationId: 'v', phoneNumber: '+821', code: '1' })
        .catch((error: unknown) => (failure = error));
      await jest.advanceTimersByTimeAsync(100);
    });
    return failure;
  };
  return { replace, steps };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test.each([
  ['the present user goes before the next one comes', true, ['signed out', record]],
  ['without a user there is nobody to sign out', false, [record]],
])('%s', async (_, isSignedIn, steps) => {
  const replacement = start(accepted, isSignedIn);
  expect(await replacement.replace()).toBeUndefined();
  expect(replacement.steps).toEqual(steps);
});

test('a refused sign-in keeps the present user', async () => {
  const { replace, steps } = start(refuse(400, 'phone_verification_error'), true);
  expect(await replace()).toBeInstanceOf(Error);
  expect(steps).toEqual([]);
});

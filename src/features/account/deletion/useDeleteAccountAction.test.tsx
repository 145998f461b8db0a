import { act, renderHook } from '@testing-library/react-native';

import { amplitudeClient, userEvent } from '@/core/analytics';
import { ApiClient, DataSourceContext } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { initI18n } from '@/core/i18n';
import { SessionContext, type Session, type SessionRecord } from '@/core/session';
import { PopupContext, TagNotificationContext } from '@/ui/overlays';

import { daysUntilDeletion } from './daysUntilDeletion';
import { useDeleteAccountAction } from './useDeleteAccountAction';

const openPopup = jest.fn();
const openToast = jest.fn();
const revokeSession = jest.fn(async () => undefined);
const storeSession = jest.fn<Promise<void>, [Partial<SessionRecord>]>(async () => undefined);

jest.mock('@/platform/secure-store');

function start(answer: ReturnType<Parameters<typeof createTestServer>[0]>) {
  const { adapter, calls } = createTestServer(() => answer);
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });
  apiClient.setTokens('token');
  const { result } = renderHook(() => useDeleteAccountAction(), {
    wrapper: ({ children }) => (
      <DataSourceContext value={{ apiClient }}>
        <SessionContext value={{ revokeSession, storeSession } as Partial<Session> as Session}>
          <PopupContext value={{ open: openPopup, close: jest.fn() }}>
            <TagNotificationContext value={{ open: openToast }}>{children}</TagNotificationContext>
          </PopupContext>
        </SessionContext>
      </DataSourceContext>
    ),
  });
  const deleteAccount = async () => {
    let outcome: boolean | undefined;
    await act(async () => {
      void result.current
        .deleteAccount({ deleteContext: '', eventContext: 'admin_block' })
        .then((it) => (outcome = it));
      await jest.advanceTimersByTimeAsync(10_000);
    });
    return outcome;
  };
  return { deleteAccount, calls };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(userEvent, 'log').mockImplementation();
  jest.spyOn(userEvent, 'putUserProperties').mockImplementation();
});
beforeAll(() => initI18n('ko'));
afterEach(() => jest.useRealTimers());

// A server in trouble may have carried it out, and the account shows as pending then.
test.each([
  [500, 7],
  [400, 0],
])('a deletion that fails with %d leaves the user signed in', async (status, daysLeft) => {
  const { deleteAccount } = start(refuse(status, 'server_error'));
  expect(await deleteAccount()).toBe(false);
  expect(openToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'negative' }));
  expect(revokeSession).not.toHaveBeenCalled();
  const { userStateMeta } = storeSession.mock.lastCall?.[0] ?? {};
  expect(daysUntilDeletion(userStateMeta)).toBe(daysLeft);
  expect(openPopup).not.toHaveBeenCalled();
});

test.each([
  ['never answers', () => new Promise<void>(() => undefined)],
  ['fails', () => Promise.reject(new Error('offline'))],
])('an accepted one holds when analytics %s', async (_, flush) => {
  jest.spyOn(amplitudeClient, 'flush').mockImplementation(flush);
  const { deleteAccount, calls } = start({ status: 200, data: { data: {} } });
  expect(await deleteAccount()).toBe(true);
  expect(calls[0]?.data).toBe('{"context":""}');
  expect(revokeSession).toHaveBeenCalledWith({ isDeleteAccount: true });
  expect(openPopup).toHaveBeenCalledTimes(1);
  expect(openToast).not.toHaveBeenCalled();
});

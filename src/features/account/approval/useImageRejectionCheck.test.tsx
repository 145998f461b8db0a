import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { ApiClient, DataSourceContext, queryClient, QueryKey } from '@/core/api';
import { createTestServer } from '@/core/api/testServer';
import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { SessionContext, type Session } from '@/core/session';

import { useImageRejectionCheck } from './useImageRejectionCheck';

jest.mock('@/platform/secure-store');

const ok = (data: unknown) => ({ status: 200, data: { data } });
const rejection = (...reasons: string[]) => ({
  id: 7,
  type: 'image_rejection',
  data: reasons.map((description) => ({ description })),
});

/** Two occasions at once: the screen opens and a push message arrives. */
async function check(notices: unknown[], userState = 'review') {
  const { adapter, calls } = createTestServer(({ url, method }) => {
    if (url?.includes('gateway')) return ok({ userState });
    return method === 'get' ? ok(notices) : ok({});
  });
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });
  apiClient.setTokens('token');
  renderHook(() => useImageRejectionCheck(), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <DataSourceContext value={{ apiClient }}>
          <SessionContext value={{ userState: 'review' } as Session}>{children}</SessionContext>
        </DataSourceContext>
      </QueryClientProvider>
    ),
  });
  await act(async () => {
    void queryClient.invalidateQueries({ queryKey: QueryKey.NotificationMessage });
    await jest.advanceTimersByTimeAsync(2000);
  });
  return { consumed: calls.filter(({ method }) => method === 'put').map(({ url }) => url) };
}

const navigate = jest.spyOn(safeRouter, 'navigate');

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockReset();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test.each([
  [rejection('얼굴이 보이지 않아요', '흐려요'), '얼굴이 보이지 않아요 흐려요'],
  [rejection('', ''), '프로필 가이드라인을 확인해주세요'],
])('%j leads once to its reason', async (notice, description) => {
  const { consumed } = await check([notice]);
  expect(navigate.mock.calls).toEqual([[{ pathname: 'image-rejected', params: { description } }]]);
  expect(consumed).toEqual(['/api/mirvo/notification/v1/message/7']);
});

test.each([
  ['another notice stands first', [{ id: 1, type: 'alert', data: [] }, rejection('a')], 'review'],
  ['the sign-up is no longer in review', [rejection('a')], 'active'],
  ['there is no notice', [], 'review'],
])('nothing happens when %s', async (_, notices, userState) => {
  const { consumed } = await check(notices, userState);
  expect(navigate).not.toHaveBeenCalled();
  expect(consumed).toEqual([]);
});

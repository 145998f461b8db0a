import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { ApiClient, DataSourceContext } from '@/core/api';
import { CountryContext } from '@/core/market';
import type { Country, Market } from '@/core/market';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import { ChannelTalkGlobalProvider, ChannelTalkWorkflowId } from '@/core/support';
import { supportMessenger } from '@/platform/support-messenger';
import { TagNotificationContext } from '@/ui/overlays';

import { useChannelTalkChat } from './useChannelTalkChat';

jest.mock('@/platform/support-messenger', () =>
  jest.requireActual('@/platform/support-messenger/index.web'),
);

const openWorkflow = jest.spyOn(supportMessenger, 'openWorkflow');
const showMessenger = jest.spyOn(supportMessenger, 'showMessenger');
const updateUser = jest.spyOn(supportMessenger, 'updateUser');
const openToast = jest.fn();
// Cached data that waits to be dropped would keep the test run alive.
const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
const dataSource = { apiClient: new ApiClient() };

type Support = ReturnType<typeof useChannelTalkChat>;

async function ask(country: Country, question: (support: Support) => void) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <CountryContext value={{ country, isJapan: country === 'JP' } as Market}>
        <DataSourceContext value={dataSource}>
          <ChannelTalkGlobalProvider
            apiClient={dataSource.apiClient}
            bootConfig={{ pluginKey: '', language: 'ko', bubbleOption: { position: 'top' } }}
          >
            <SessionContext value={{ hasSigninUserSession: false } as Session}>
              <TagNotificationContext value={{ open: openToast }}>
                {children}
              </TagNotificationContext>
            </SessionContext>
          </ChannelTalkGlobalProvider>
        </DataSourceContext>
      </CountryContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(useChannelTalkChat, { wrapper });
  await act(async () => question(result.current));
}

beforeEach(() => jest.clearAllMocks());

test('a guest in Korea opens the prepared conversation, and support learns what is known', async () => {
  await ask('KR', (support) => support.showWorkflow(ChannelTalkWorkflowId.EXCEPTION));
  expect(openWorkflow).toHaveBeenCalledWith('766961');
  expect(updateUser).toHaveBeenCalledTimes(1);
  expect(openToast).not.toHaveBeenCalled();
});

test('in Japan faults open the messenger, and only the survey is a conversation', async () => {
  await ask('JP', (support) => support.showWorkflow(ChannelTalkWorkflowId.EXCEPTION));
  expect(showMessenger).toHaveBeenCalledTimes(1);
  expect(openWorkflow).not.toHaveBeenCalled();
  await ask('JP', (support) => support.showWorkflow(ChannelTalkWorkflowId.FEEDBACK_SURVEY_JP));
  expect(openWorkflow).toHaveBeenCalledWith('797139');
});

test('a messenger that fails to open ends in a toast', async () => {
  showMessenger.mockRejectedValueOnce(new Error('refused'));
  await ask('KR', (support) => support.showMessenger());
  expect(openToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'negative' }));
  expect(updateUser).not.toHaveBeenCalled();
});

import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { DataSourceContext, type ApiClient } from '@/core/api';
import { CountryContext, type Country, type Market } from '@/core/market';
import { TagNotificationContext } from '@/ui/overlays';

/** For tests: hooks in one app with a cache, a market, a server that the test plays, and toasts. */
export function createTestServices(server: object, country: Country = 'KR') {
  // So that `act` waits for the news of the cache.
  notifyManager.setScheduler(queueMicrotask);
  const client = new QueryClient({
    defaultOptions: {
      queries: { retryDelay: 0, gcTime: Infinity, networkMode: 'always' },
      mutations: { gcTime: Infinity },
    },
  });
  const toast = jest.fn();
  const dataSource = { apiClient: server as ApiClient };
  const market = { country, isKorea: country === 'KR', isJapan: country === 'JP' } as Market;

  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <DataSourceContext.Provider value={dataSource}>
        <CountryContext.Provider value={market}>
          <TagNotificationContext.Provider value={{ open: toast }}>
            {children}
          </TagNotificationContext.Provider>
        </CountryContext.Provider>
      </DataSourceContext.Provider>
    </QueryClientProvider>
  );

  return {
    client,
    toast,
    wrapper,
    render: async <Result,>(useHook: () => Result) => {
      const { result, unmount } = renderHook(useHook, { wrapper });
      await act(async () => undefined);
      return { now: () => result.current, unmount };
    },
  };
}

import { QueryClientProvider } from '@tanstack/react-query';
import { useState, type PropsWithChildren } from 'react';

import { ApiClient, DataSourceContext, queryClient } from '@/core/api';

type LocalServerProps = PropsWithChildren<{
  /** Address of a running local server; without it every call fails. */
  server?: string;
  /** Access token of the account that the page acts for. */
  token?: string;
}>;

/** Lets components of a page call the local server, as the app does. */
export function LocalServer({ server = '', token = '', children }: LocalServerProps) {
  const [dataSource] = useState(() => {
    const apiClient = new ApiClient();
    apiClient.setConfig({ baseUrl: server, headers: {} });
    apiClient.setTokens(token);
    return { apiClient };
  });
  return (
    <QueryClientProvider client={queryClient}>
      <DataSourceContext value={dataSource}>{children}</DataSourceContext>
    </QueryClientProvider>
  );
}

import { useLayoutEffect } from 'react';
import type { PropsWithChildren } from 'react';

import { useConfig } from '@/core/config/useConfig';

import { ApiClient } from './ApiClient';
import { DataSourceContext } from './useDataSource';

/** The run's one client. It outlives a crash of the whole app, and the user's token with it. */
const dataSource = { apiClient: new ApiClient() };

/** Hands out the client, which follows the market to its server. */
export function DataSourceProvider({ children }: PropsWithChildren) {
  const { baseUrl, customHeader } = useConfig();

  // Queries start in effects, and all of those run after this one.
  useLayoutEffect(() => {
    dataSource.apiClient.setConfig({ baseUrl, headers: customHeader });
  }, [baseUrl, customHeader]);

  return <DataSourceContext.Provider value={dataSource}>{children}</DataSourceContext.Provider>;
}

import { useLayoutEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { useConfig } from '@/core/config/useConfig';

import { ApiClient } from './ApiClient';
import { DataSourceContext } from './useDataSource';

/** Hands out the run's one client, which follows the market to its server. */
export function DataSourceProvider({ children }: PropsWithChildren) {
  const { baseUrl, customHeader } = useConfig();
  const [dataSource] = useState(() => ({ apiClient: new ApiClient() }));

  // Queries start in effects, and all of those run after this one.
  useLayoutEffect(() => {
    dataSource.apiClient.setConfig({ baseUrl, headers: customHeader });
  }, [dataSource, baseUrl, customHeader]);

  return <DataSourceContext.Provider value={dataSource}>{children}</DataSourceContext.Provider>;
}

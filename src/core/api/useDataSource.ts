import { createContext, useContext } from 'react';

import type { ApiClient } from './ApiClient';

type DataSource = { apiClient: ApiClient };

export const DataSourceContext = createContext<DataSource | undefined>(undefined);

export function useDataSource(): DataSource {
  const dataSource = useContext(DataSourceContext);
  if (!dataSource) throw new Error('useDataSource must be used within DataSourceProvider');
  return dataSource;
}

import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { MaintenanceStatus } from '@/core/api/records/configuration';
import type { ApiBody } from '@/core/api/records/common';

/** The status stands in `data` or, from some servers, at the top of the answer. */
const readStatus = (answer: ApiBody<MaintenanceStatus> | MaintenanceStatus): MaintenanceStatus =>
  'data' in answer ? answer.data : answer;

const pollMs = 10000;

export function useMaintenance({ enabled = false } = {}) {
  const { apiClient } = useDataSource();
  const { data, dataUpdatedAt, refetch } = useQuery({
    queryKey: createQueryKey('Maintenance'),
    queryFn: async () => readStatus(await apiClient.configuration.getMaintenance()),
    enabled,
    refetchInterval: pollMs,
    refetchIntervalInBackground: true,
  });
  return { data, dataUpdatedAt, refetch };
}

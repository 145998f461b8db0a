import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { Language } from '@/core/api/records/common';

/** The options of a profile field that the server defines, in the given language. */
export function useResourceQuery(name: string, language: Language) {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('resource', name, language),
    queryFn: () => apiClient.resource.getResource(name, language),
  });
}

import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

/** Sends reports about users, and keeps the last answer and the last failure. */
export function useReportRepository() {
  const { apiClient } = useDataSource();
  const { mutateAsync, data, error } = useMutation({
    mutationFn: apiClient.report.postReport,
    meta: failureWords.byCaller,
  });
  return { update: mutateAsync, updated: data, updateError: error };
}

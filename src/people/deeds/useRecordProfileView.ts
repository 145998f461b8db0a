import { useDataSource } from '@/core/api';

/** Tells the server that the user has opened somebody's profile. Nobody waits for it or misses it. */
export function useRecordProfileView() {
  const { apiClient } = useDataSource();
  return (view: { targetProfileId: number; path?: string }): void =>
    void apiClient.relation.putProfileView(view).catch(() => undefined);
}

import { useDataSource } from '@/core/api';
import type { ApiClient } from '@/core/api';

type CommunityApi = ApiClient['community'];

/** The server's community calls. */
export const useCommunityData = (): { communityApi: CommunityApi } => ({
  communityApi: useDataSource().apiClient.community,
});

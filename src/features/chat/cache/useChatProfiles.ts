import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ConnectionProfile } from '@/core/api/records/relation';

import type { ChatChannel } from '../service/ChatChannel';

export type ChatProfile = ConnectionProfile & { thumbnailUrl?: string };

const queryKey = createQueryKey('ChatProfiles');

/** What the app's server knows of chat partners, gathered as chats are seen. */
export function useChatProfiles() {
  const cache = useQueryClient();
  const { apiClient } = useDataSource();
  const [underWay] = useState(() => new Set<string>());
  const { data: profiles = [] } = useQuery<ChatProfile[]>({
    queryKey,
    queryFn: skipToken,
    gcTime: 0,
  });

  const findProfileById = (id: number | string) =>
    profiles.find((profile) => String(profile.id) === String(id));

  /** Fetches those that aren't there yet. */
  const addProfileIds = async (ids?: readonly (number | string)[]): Promise<void> => {
    const known = new Set(cache.getQueryData<ChatProfile[]>(queryKey)?.map(({ id }) => String(id)));
    const missing = [...new Set(ids?.map(String))].filter(
      (id) => !known.has(id) && !underWay.has(id),
    );
    if (missing.length === 0) return;
    for (const id of missing) underWay.add(id);
    try {
      // As a query, so that one lost call doesn't leave the chats without names and photos.
      const { data } = await cache.fetchQuery({
        queryKey: [...queryKey, 'request', missing],
        queryFn: () => apiClient.connection.getConnectionProfiles(missing.map(Number)),
        gcTime: 0,
      });
      const added = (data ?? []).map((profile) => ({
        ...profile,
        thumbnailUrl: profile.images[0]?.path,
      }));
      if (added.length > 0) {
        cache.setQueryData<ChatProfile[]>(queryKey, (current = []) => [...current, ...added]);
      }
    } finally {
      for (const id of missing) underWay.delete(id);
    }
  };

  /** Rows show without a photo until the next event, page or room asks again. */
  const addPartners = (channels: readonly ChatChannel[]): void => {
    const ids = channels.flatMap(({ partner }) => partner.profileId ?? []);
    addProfileIds(ids).catch(() => undefined);
  };

  return { profiles, findProfileById, addProfileIds, addPartners };
}

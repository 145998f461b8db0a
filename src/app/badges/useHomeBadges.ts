import { useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, queryRetry, untilKnown, useDataSource } from '@/core/api';
import { useMyProfile } from '@/core/session';

type Options = { enabled?: boolean };

/** Whether tags have news on the home screen's "explore" tab. */
export function useExploreTagBadgeManager({ enabled = false }: Options) {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const queryKey = createQueryKey('ExploreTagBadge');
  const { data, refetch } = useQuery({
    ...untilKnown,
    queryKey,
    queryFn: async () => (await apiClient.tag.getTagBadge()).data,
    enabled,
  });
  return {
    enableBadge: data?.shouldShow ?? false,
    removeTabBadge: () => void cache.setQueryData(queryKey, { shouldShow: false }),
    badgeRefetch: refetch,
  };
}

/** Whether there are new people around, on the home screen's "nearby" tab. */
export function useNearbyBadgeManager({ enabled = false }: Options) {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const { data: myProfile } = useMyProfile();
  const location = myProfile?.data.user.location;
  const geolocation = myProfile?.data.profile.property.geolocation?.[0];
  const params = { lat: location?.latitude, lon: location?.longitude, geolocation };
  const queryKey = createQueryKey('NearbyBadge', params);
  const { data, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      const { lat, lon } = params;
      if (lat === undefined || lon === undefined || !geolocation) throw new Error('Invalid params');
      return (await apiClient.nearby.getNearbyBadge({ lat, lon, geolocation })).data;
    },
    // Asking again doesn't bring a location.
    retry: (count, error) =>
      location !== undefined && geolocation !== undefined && queryRetry(2)(count, error),
    enabled,
  });
  return {
    enableBadge: data?.isRecommendationExpired ?? false,
    removeTabBadge: () => void cache.setQueryData(queryKey, { isRecommendationExpired: false }),
    badgeRefetch: refetch,
  };
}

import { useQueryClient } from '@tanstack/react-query';

import { QueryKey, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';

import { getStoredLocation } from './storedLocation';

/** Tells the server where the user is now, and has the own profile follow. */
export function useLocationRepository() {
  const { apiClient } = useDataSource();
  const { country } = useCountry();
  const queryClient = useQueryClient();

  const putLocation = async (location: { lat: number; lon: number }) => {
    const { latitude: prevLat, longitude: prevLon } = getStoredLocation(queryClient) ?? {};
    const answer = await apiClient.profile.putLocation({ country, prevLat, prevLon, ...location });
    void queryClient.invalidateQueries({ queryKey: QueryKey.MyProfile });
    return answer.data;
  };

  return { putLocation };
}

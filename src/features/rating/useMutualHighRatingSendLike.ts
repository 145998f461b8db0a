import { useQuery, useQueryClient } from '@tanstack/react-query';

const queryKey = ['mutual-high-rating-send-like'];

/** Hands the photo of someone who rated back highly from the rating deck to the station tab. */
export function useMutualHighRatingSendLike() {
  const cache = useQueryClient();
  const { data: userProfilePath = null } = useQuery<string | null>({
    queryKey,
    queryFn: () => null,
    enabled: false,
  });
  const setUserProfilePath = (path: string | null) => void cache.setQueryData(queryKey, path);
  return { userProfilePath, setUserProfilePath };
}

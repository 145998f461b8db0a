import { useQuery, useQueryClient } from '@tanstack/react-query';

const queryKey = ['rating-tab-theme'];

/** "light" over a photo, "dark" on a light ground. */
type RatingTabTheme = 'light' | 'dark';

/** How the tab's top bar draws itself; the deck below it says so. */
export function useRatingTabTheme() {
  const cache = useQueryClient();
  const { data: theme = 'dark' } = useQuery<RatingTabTheme>({
    queryKey,
    queryFn: () => 'dark',
    enabled: false,
  });
  const setTheme = (next: RatingTabTheme) => void cache.setQueryData(queryKey, next);
  return { theme, setTheme };
}

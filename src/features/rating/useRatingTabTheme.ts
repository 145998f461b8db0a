import { useAtom } from 'jotai';

import { createVolatileAtom } from '@/core/session/volatileAtom';

/** "light" over a photo, "dark" on a light ground. */
type RatingTabTheme = 'light' | 'dark';

const themeAtom = createVolatileAtom<RatingTabTheme>('dark');

/** How the tab's top bar draws itself; the deck below it says so. */
export function useRatingTabTheme() {
  const [theme, setTheme] = useAtom(themeAtom);
  return { theme, setTheme };
}

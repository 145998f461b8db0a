import type { QueryClient } from '@tanstack/react-query';

import { QueryKey } from '@/core/api';

import { namelessListNames, peopleListNames } from './listsOfPeople';

/** For when only the server knows who has to leave the lists. Ends when those on the screen have come anew. */
export async function reloadLists(cache: QueryClient): Promise<void> {
  // It keeps what earlier answers have brought; the next one fills it again.
  void cache.resetQueries({ queryKey: QueryKey.RatingDeck });
  const names = [...peopleListNames, ...namelessListNames];
  await Promise.all(names.map((name) => cache.invalidateQueries({ queryKey: [name] })));
}

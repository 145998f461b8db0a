import type { Query, QueryClient } from '@tanstack/react-query';

import { listsOfPeople, peopleListNames } from './listsOfPeople';

/**
 * Whether the lists that show the person as locked show them open once they have come anew. Who has left them
 * meanwhile may still be locked.
 */
export async function isProfileOpen(cache: QueryClient, profileId: number): Promise<boolean> {
  const lockIn = ({ queryKey, state: { data } }: Query) => {
    const name = peopleListNames.find((each) => each === queryKey[0]);
    if (!name || data === undefined || !listsOfPeople[name].has(data, profileId)) return undefined;
    const unlocked = listsOfPeople[name].unlock(data, profileId);
    return JSON.stringify(unlocked) === JSON.stringify(data) ? 'open' : 'locked';
  };
  const locked = cache
    .getQueryCache()
    .findAll({ predicate: (query) => lockIn(query) === 'locked' });
  await cache.refetchQueries(
    { predicate: (query) => locked.includes(query) },
    { throwOnError: true },
  );
  return locked.some((query) => lockIn(query) === 'open');
}

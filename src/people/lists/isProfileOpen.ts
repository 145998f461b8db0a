import type { Query, QueryClient } from '@tanstack/react-query';

import { listsOfPeople, peopleListNames } from './listsOfPeople';

/** Whether the lists that show the person as locked show them open once they have come anew. */
export async function isProfileOpen(cache: QueryClient, profileId: number): Promise<boolean> {
  const isLocked = ({ queryKey, state: { data } }: Query) => {
    const name = peopleListNames.find((each) => each === queryKey[0]);
    if (!name || data === undefined) return false;
    return JSON.stringify(listsOfPeople[name].unlock(data, profileId)) !== JSON.stringify(data);
  };
  const locked = cache.getQueryCache().findAll({ predicate: isLocked });
  await cache.refetchQueries(
    { predicate: (query) => locked.includes(query) },
    { throwOnError: true },
  );
  return locked.some((query) => !isLocked(query));
}

import type { QueryClient } from '@tanstack/react-query';

import { changeLists } from '../lists/changeLists';
import type { PeopleListName } from '../lists/listsOfPeople';
import { deedEffects } from './deedEffects';
import type { Deed } from './deedEffects';

export type DoneDeed = {
  deed: Deed;
  /** Whom it was done to. */
  profileId: number;
  /** A list that lets the person slide out before it drops them itself. */
  slidesOutOf?: PeopleListName;
};

/** Shows a deed in all cached lists before the server has agreed. */
export function beginDeed(cache: QueryClient, { deed, profileId, slidesOutOf }: DoneDeed) {
  const { changes, reloads = [] } = deedEffects[deed];
  const kept = slidesOutOf && { [slidesOutOf]: undefined };
  const change = changeLists(cache, { ...changes, ...kept }, profileId);

  return {
    undo: change.undo,
    /** Call it when the server has agreed. Ends when the lists that are on the screen have come anew. */
    settle: async (): Promise<void> => {
      change.settle();
      await Promise.all(reloads.map((name) => cache.invalidateQueries({ queryKey: [name] })));
    },
  };
}

/** Brings all cached lists up to date with what the server knows already. */
export const recordDeed = (cache: QueryClient, deed: DoneDeed): Promise<void> =>
  beginDeed(cache, deed).settle();

/**
 * Takes a person out of one list, when they have slid out of it. What is loaded before the server knows of it
 * would bring them back, so `known` ends then.
 */
export async function dropFromList(
  cache: QueryClient,
  list: PeopleListName,
  profileId: number,
  known?: Promise<unknown>,
): Promise<void> {
  const change = changeLists(cache, { [list]: 'remove' }, profileId);
  if (known) await known;
  change.settle();
}

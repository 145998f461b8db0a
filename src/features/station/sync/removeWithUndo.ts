import type { QueryClient, QueryKey } from '@tanstack/react-query';

import type { StationBody, StationEntry } from '@/core/api/records/relation';

import { getRemoveItemInfiniteQueryUpdater, getRemoveItemQueryUpdater } from './cacheUpdaters';
import type { StationPages } from './cacheUpdaters';

type Undo = () => void;

const isOf =
  (profileId: number) =>
  ({ profile }: StationEntry) =>
    profile.id === profileId;

/** Puts a person back behind those who stood before them; whatever else has changed since stays so. */
function putBack(profileId: number, before: StationEntry[], now: StationEntry[]): StationEntry[] {
  return before.reduce((entries, entry, index) => {
    if (entry.profile.id !== profileId) return entries;
    const earlier = new Set(before.slice(0, index).map(({ profile }) => profile.id));
    const place = entries.findLastIndex(({ profile }) => earlier.has(profile.id)) + 1;
    return [...entries.slice(0, place), entry, ...entries.slice(place)];
  }, now);
}

/** A load that began before the removal would bring the person back. */
const breakOffLoad = (cache: QueryClient, queryKey: QueryKey) =>
  void cache.cancelQueries({ queryKey, exact: true });

/** Takes a person off a short list before the server has agreed. Call the undo when it refuses. */
export function removeFromList(cache: QueryClient, key: QueryKey, profileId: number): Undo {
  breakOffLoad(cache, key);
  const before = cache.getQueryData<StationBody>(key);
  cache.setQueryData(key, getRemoveItemQueryUpdater(profileId));
  return () =>
    cache.setQueryData<StationBody>(key, (now) => {
      if (!before || !now || now.data.some(isOf(profileId))) return now;
      return { ...now, data: putBack(profileId, before.data, now.data) };
    });
}

/** The same for a full list. */
export function removeFromPages(cache: QueryClient, key: QueryKey, profileId: number): Undo {
  breakOffLoad(cache, key);
  const before = cache.getQueryData<StationPages>(key);
  cache.setQueryData(key, getRemoveItemInfiniteQueryUpdater(profileId));
  return () =>
    cache.setQueryData<StationPages>(key, (now) => {
      if (!before || !now || now.pages.some(({ data }) => data.some(isOf(profileId)))) return now;
      const pages = now.pages.map((page, index) => ({
        ...page,
        data: putBack(profileId, before.pages[index]?.data ?? [], page.data),
      }));
      return { ...now, pages };
    });
}

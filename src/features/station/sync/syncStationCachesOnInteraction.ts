import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import {
  getMarkSpecialLikeInfiniteQueryUpdater,
  getMarkSpecialLikeQueryUpdater,
  getRemoveItemInfiniteQueryUpdater,
  getRemoveItemQueryUpdater,
} from './cacheUpdaters';
import { moreListOf } from './stationLists';
import type { StationListName } from './stationLists';

export type StationInteractionType =
  | 'block'
  | 'accept-like'
  | 'pass-receive-like'
  | 'pass-receive-rating'
  | 'send-like'
  | 'send-special-like'
  | 'resend-special-like'
  | 'send-rating'
  | 'remove-send-like'
  | 'remove-send-rating';

/** Brings one list, short and full, up to date with what has happened to a person. */
type Edit = (cache: QueryClient, list: StationListName, profileId: number) => void;

const remove: Edit = (cache, list, profileId) => {
  cache.setQueryData(createQueryKey(list), getRemoveItemQueryUpdater(profileId));
  cache.setQueryData(
    createQueryKey(moreListOf(list)),
    getRemoveItemInfiniteQueryUpdater(profileId),
  );
};

const markSpark: Edit = (cache, list, profileId) => {
  cache.setQueryData(createQueryKey(list), getMarkSpecialLikeQueryUpdater(profileId));
  cache.setQueryData(
    createQueryKey(moreListOf(list)),
    getMarkSpecialLikeInfiniteQueryUpdater(profileId),
  );
};

/** Who comes into a list is known to the server alone. */
const reload: Edit = (cache, list) => {
  void cache.invalidateQueries({ queryKey: createQueryKey(list) });
  void cache.invalidateQueries({ queryKey: createQueryKey(moreListOf(list)) });
};

const afterLike = {
  StationReceiveRating: remove,
  StationSendLike: reload,
  StationSendRating: remove,
  StationProfileView: reload,
};

const edits: Record<StationInteractionType, Partial<Record<StationListName, Edit>>> = {
  block: {
    StationReceiveLike: remove,
    StationReceiveRating: remove,
    StationSendLike: remove,
    StationSendRating: remove,
  },
  'accept-like': { StationReceiveLike: remove, StationSendRating: remove },
  'pass-receive-like': { StationReceiveLike: remove },
  'pass-receive-rating': { StationReceiveRating: remove },
  'send-like': afterLike,
  'send-special-like': afterLike,
  'resend-special-like': {
    StationReceiveRating: remove,
    StationSendLike: markSpark,
    StationSendRating: remove,
  },
  'send-rating': { StationSendRating: reload },
  'remove-send-like': { StationSendLike: remove },
  'remove-send-rating': { StationSendRating: remove },
};

/** Call it after every like, accept, pass, rating or block, wherever it was made. */
export function syncStationCachesOnInteraction(
  cache: QueryClient,
  { type, profileId }: { type: StationInteractionType; profileId: number },
): void {
  for (const [list, edit] of Object.entries(edits[type] ?? {}))
    edit(cache, list as StationListName, profileId);
}

import type { InfiniteData } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { NearbyCardPage } from '@/core/api/records/match';

import { calculateTimeAfterHours } from '../state/calculateTimeAfterHours';

export type CardPages = InfiniteData<ApiBody<NearbyCardPage>, number | undefined>;

/** A cell's people change once a day. */
export const CARD_LIFE_HOURS = 24;

export const cardListKey = (hexId?: string) => createQueryKey('NearbyCardList', hexId);

export const createdAtOf = (cards?: CardPages) => cards?.pages.at(-1)?.data.createdAt;

export function areCardsExpired(cards?: CardPages): boolean {
  const createdAt = createdAtOf(cards);
  return createdAt !== undefined && calculateTimeAfterHours(createdAt, CARD_LIFE_HOURS) === 0;
}

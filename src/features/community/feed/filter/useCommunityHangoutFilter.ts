import { useAtom } from 'jotai';
import { useState } from 'react';

import type { Gender } from '@/core/api/records/common';

import {
  communityHangoutFilterAtom,
  DEFAULT_PERSISTED_HANGOUT_FILTER,
  type PersistedHangoutFilter,
} from '../../core/regions/hangoutFilterAtom';

export type CommunityHangoutFilter = PersistedHangoutFilter & { isHangoutOnly: boolean };

/** How a category's feed is narrowed. Where and whom to meet is remembered, that one looks for it isn't. */
export function useCommunityHangoutFilter(categoryId: number) {
  const [isHangoutOnly, setHangoutOnly] = useState(false);
  const [filters, setFilters] = useAtom(communityHangoutFilterAtom.value);
  const persisted = filters[categoryId] ?? DEFAULT_PERSISTED_HANGOUT_FILTER;

  const change = (fields: Partial<PersistedHangoutFilter>) =>
    setFilters((current) => ({
      ...current,
      [categoryId]: { ...DEFAULT_PERSISTED_HANGOUT_FILTER, ...current[categoryId], ...fields },
    }));

  const filter: CommunityHangoutFilter = { ...persisted, isHangoutOnly };
  return {
    filter,
    setHangoutOnly,
    setRegionCodes: (regionCodes: readonly string[]) => change({ regionCodes }),
    setGender: (gender: Gender | null) => change({ gender }),
  };
}

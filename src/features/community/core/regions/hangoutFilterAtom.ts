import type { Gender } from '@/core/api/records/common';
import { createPersistedAtom } from '@/core/session';

import type { Selection } from './regionSelection';

export type PersistedHangoutFilter = { regionCodes: Selection; gender: Gender | null };

export const DEFAULT_PERSISTED_HANGOUT_FILTER: PersistedHangoutFilter = {
  regionCodes: [],
  gender: null,
};

/** By category id: whom and where the user wants to meet. */
export const communityHangoutFilterAtom = createPersistedAtom<
  Record<string, PersistedHangoutFilter>
>('communityHangoutFilterByCategory', {});

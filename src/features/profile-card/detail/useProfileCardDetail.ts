import { useProfile } from '@/core/session';

import { createProfileCardDetail } from './createProfileCardDetail';

/** Shows the copy of the profile that the app holds, and asks the server for it at each opening. */
export function useProfileCardDetail(target: 'me' | number) {
  const isSomebody = target === 'me' || Number.isFinite(target);
  const query = useProfile(target, { enabled: isSomebody, staleTime: 0 });
  return { ...query, detail: query.data && createProfileCardDetail(query.data) };
}

import type { ProfileCreation } from '@/core/api/records/profile';
import { useCountry } from '@/core/market';

import { useProfileDraft } from '../state/useProfileDraft';
import { buildPostProfileRequest } from './buildPostProfileRequest';

/** The profile as the draft has it now; nothing until the draft has been read. */
export function usePostProfileRequest(): ProfileCreation | undefined {
  const { country } = useCountry();
  const { draft, isHydrated } = useProfileDraft();
  return isHydrated ? buildPostProfileRequest({ state: draft, country }) : undefined;
}

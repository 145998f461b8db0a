import type { IdentityVerificationState } from '@/core/api/records/auth';
import type { Country } from '@/core/market';

export type SuggestionName = 'sync' | 'identity' | 'prompt' | 'introduction';

export type ProfileProgress = {
  hasCompletedSyncQna: boolean;
  isPromptAnswers: boolean;
  isIntroduction: boolean;
  identityVerificationState?: IdentityVerificationState;
};

/** What a user can still do for the own profile, the most useful first. */
export function selectSuggestions(
  country: Country,
  {
    hasCompletedSyncQna,
    isPromptAnswers,
    isIntroduction,
    identityVerificationState: identity,
  }: ProfileProgress,
): SuggestionName[] {
  const isOpen: Record<SuggestionName, boolean> = {
    sync: country === 'KR' && !hasCompletedSyncQna,
    identity: country === 'JP' && (identity === 'not_verified' || identity === 'rejected'),
    prompt: !isPromptAnswers,
    introduction: !isIntroduction,
  };
  const names: SuggestionName[] = ['sync', 'identity', 'prompt', 'introduction'];
  return names.filter((name) => isOpen[name]);
}

import type { IdentityVerificationState } from '@/core/api/records/auth';
import type { Country } from '@/core/market';

import { getDataYear } from '../dataYear';
import { selectSuggestions } from './selectSuggestions';

test.each<[Country, IdentityVerificationState | undefined, boolean, string]>([
  ['KR', 'verified', false, 'sync, prompt, introduction'],
  ['KR', 'verified', true, ''],
  ['JP', 'not_verified', false, 'identity, prompt, introduction'],
  ['JP', 'rejected', true, 'identity'],
  ['JP', 'processing', true, ''],
  ['JP', 'verified', false, 'prompt, introduction'],
  ['JP', undefined, true, ''],
])('%s, identity %s, profile done: %s', (country, identityVerificationState, isDone, names) => {
  const progress = {
    hasCompletedSyncQna: isDone,
    isPromptAnswers: isDone,
    isIntroduction: isDone,
    identityVerificationState,
  };
  expect(selectSuggestions(country, progress).join(', ')).toBe(names);
});

test('figures are a month behind', () => {
  expect(getDataYear(new Date(2026, 0, 30).getTime())).toBe(2025);
  expect(getDataYear(new Date(2026, 0, 31).getTime())).toBe(2026);
});

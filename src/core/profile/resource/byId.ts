import type { PersonalityTestDetail } from '@/core/api/records/resource';

export const byId = (details: readonly PersonalityTestDetail[]) =>
  Object.fromEntries(details.map((detail) => [String(detail.id), detail]));

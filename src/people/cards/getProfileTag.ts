import type { TagStandards } from '@/core/api/records/person';

import { isUserConnecting } from './isUserConnecting';
import type { UserActivity } from './isUserConnecting';

type TaggedPerson = Pick<UserActivity, 'relation' | 'lastActivityAt'> & {
  tagStandards?: TagStandards;
};

/** The tags that a person's profile carries at the moment: likes tell the server of them. */
export function getProfileTag({
  relation,
  lastActivityAt,
  tagStandards,
}: TaggedPerson): string[] | null {
  const { isConnecting } = isUserConnecting({
    relation,
    lastActivityAt,
    connectingLteStandardSeconds: tagStandards?.connecting?.lteStandardSeconds,
  });
  return tagStandards && isConnecting ? [...(tagStandards.availableTags ?? [])] : null;
}

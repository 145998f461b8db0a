import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { MyProfileBody, MyProfileRecord } from '@/core/api/records/profile';

export const profileKey = createQueryKey('MyProfile');

/** Changes of one's own profile run one after another, so that each knows of those before it. */
export const oneAfterAnother = { id: 'own profile' };

export const getOwnProfile = (cache: QueryClient): MyProfileRecord | undefined =>
  cache.getQueryData<MyProfileBody>(profileKey)?.data.profile;

export const changeOwnProfile = (
  cache: QueryClient,
  change: (profile: MyProfileRecord) => MyProfileRecord,
) =>
  cache.setQueryData<MyProfileBody>(
    profileKey,
    (body) => body && { ...body, data: { ...body.data, profile: change(body.data.profile) } },
  );

type ListChange = {
  /** The list that the user has seen, and what they have made of it. */
  before: readonly string[];
  after: readonly string[];
  newest: readonly string[] | undefined;
};

/** The user's change, made to the newest list: what has come or gone elsewhere meanwhile stays so. */
export function mergeLists({ before, after, newest = before }: ListChange): string[] {
  const isGone = (name: string) => before.includes(name) && !newest.includes(name);
  return [
    ...after.filter((name) => !isGone(name)),
    ...newest.filter((name) => !before.includes(name) && !after.includes(name)),
  ];
}

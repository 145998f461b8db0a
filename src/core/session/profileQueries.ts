import { useQuery } from '@tanstack/react-query';
import type { UseQueryOptions } from '@tanstack/react-query';

import { createQueryKey, queryRetry, useDataSource } from '@/core/api';
import type { MyProfileBody, UserProfileBody } from '@/core/api/records/profile';

import { selectProfileDetail } from './profileDetail';
import type { WithProfileDetail } from './profileDetail';

export type MyProfile = WithProfileDetail<MyProfileBody>;
export type UserProfile = WithProfileDetail<UserProfileBody>;

type QueryOptions<Body, Profile> = Omit<
  UseQueryOptions<Body, Error, Profile>,
  'queryKey' | 'queryFn' | 'select'
>;
type ProfileQueryOptions = { enabled?: boolean; staleTime?: number };

const settings = { staleTime: Infinity, gcTime: Infinity, retry: queryRetry(5) };

/** The user's own profile. Without `enabled` it only reads what the cache holds. */
export function useMyProfile({
  enabled = false,
  ...options
}: QueryOptions<MyProfileBody, MyProfile> = {}) {
  const { apiClient } = useDataSource();
  return useQuery({
    ...settings,
    ...options,
    enabled,
    queryKey: createQueryKey('MyProfile'),
    queryFn: () => apiClient.profile.getProfileMe(),
    select: selectProfileDetail<MyProfileBody>,
  });
}

/** Another user's profile. Without `enabled` it only reads what the cache holds. */
export function useUserProfile(
  profileId: number,
  { enabled = false, ...options }: QueryOptions<UserProfileBody, UserProfile> = {},
) {
  const { apiClient } = useDataSource();
  return useQuery({
    ...settings,
    ...options,
    enabled,
    queryKey: createQueryKey('UserProfile', { profileId }),
    queryFn: () => apiClient.profile.getProfile(profileId),
    select: selectProfileDetail<UserProfileBody>,
  });
}

/** Another user's profile is fetched unless `options` say otherwise; the own one only when they do. */
export function useProfile(target: number | 'me', options?: ProfileQueryOptions) {
  const isMe = target === 'me';
  const myProfile = useMyProfile(isMe ? options : undefined);
  const userProfile = useUserProfile(
    isMe ? 0 : target,
    isMe ? undefined : { enabled: true, ...options },
  );
  return isMe ? myProfile : userProfile;
}

import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import { describePersonalityTests, useProfile } from '@/core/session';

type AddedTestOptions = {
  enabled?: boolean;
  /** Another user's profile id. */
  target?: number | 'me';
};

/** Every personality test that a user has a result of, whether the profile shows it or not. */
export function useAddedPersonalityTest({ enabled = false, target = 'me' }: AddedTestOptions = {}) {
  const { apiClient } = useDataSource();
  const { data: body } = useProfile(target);
  const profileId = body?.data.profile.id;
  const query = useQuery({
    queryKey: createQueryKey('PersonalityTestResult', profileId),
    queryFn: async () => {
      if (profileId === undefined) throw new Error('User profile is not found');
      return (await apiClient.personalityTest.getPersonalityTestResult({ profileId })).data;
    },
    enabled: enabled && profileId !== undefined,
  });
  const tags = (query.data ?? []).map(({ id, ...result }) => ({
    ...result,
    personalityTestResultId: id,
  }));
  return {
    addedPersonalityDetails: describePersonalityTests(
      tags,
      body?.meta?.resource.personalityTestDetail,
    ),
    query,
  };
}

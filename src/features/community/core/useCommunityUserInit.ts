import { useLayoutEffect, useRef, useState } from 'react';

import { failureWords } from '@/core/api';
import { useAuthGatewayQuery, useSession } from '@/core/session';

import { useCreateCommunityUserMutation } from './communityMutations';
import { useCommunityMetadataQuery } from './useCommunityMetadataQuery';
import { useCommunityUserQuery } from './useCommunityUserQuery';

/** Makes the user a member of the community, and loads what all of its screens need. */
export function useCommunityUserInit({ enabled }: { enabled: boolean }) {
  const { hasCommunityProfile = false } = useSession();
  const {
    mutate: createUser,
    isError,
    isSuccess,
  } = useCreateCommunityUserMutation({ meta: failureWords.byCaller });
  const { hasAuthGatewayFailed } = useAuthGatewayQuery();
  const [hasRetried, setHasRetried] = useState(false);
  const hasAsked = useRef(false);

  useLayoutEffect(() => {
    if (!enabled || hasCommunityProfile || hasAsked.current) return;
    hasAsked.current = true;
    createUser();
  }, [enabled, hasCommunityProfile, createUser]);

  useCommunityMetadataQuery({ enabled: hasCommunityProfile });
  useCommunityUserQuery({ enabled: hasCommunityProfile });

  // A profile that the session hasn't heard of is of no use yet.
  const isStuck = isError || (isSuccess && hasAuthGatewayFailed);
  return {
    isInitialized: hasCommunityProfile,
    /** Stays true during another try. */
    hasFailed: !hasCommunityProfile && (isStuck || hasRetried),
    isRetrying: hasRetried && !isStuck,
    retry: () => {
      setHasRetried(true);
      createUser();
    },
  };
}

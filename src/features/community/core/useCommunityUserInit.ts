import { useLayoutEffect, useRef } from 'react';

import { useSession } from '@/core/session';

import { useCreateCommunityUserMutation } from './communityMutations';
import { useCommunityMetadataQuery } from './useCommunityMetadataQuery';
import { useCommunityUserQuery } from './useCommunityUserQuery';

/** Makes the user a member of the community, and loads what all of its screens need. */
export function useCommunityUserInit({ enabled }: { enabled: boolean }) {
  const { hasCommunityProfile = false } = useSession();
  const { mutate: createUser } = useCreateCommunityUserMutation();
  const hasAsked = useRef(false);

  useLayoutEffect(() => {
    if (!enabled || hasCommunityProfile || hasAsked.current) return;
    hasAsked.current = true;
    createUser();
  }, [enabled, hasCommunityProfile, createUser]);

  useCommunityMetadataQuery({ enabled: hasCommunityProfile });
  useCommunityUserQuery({ enabled: hasCommunityProfile });

  return { isInitialized: hasCommunityProfile };
}

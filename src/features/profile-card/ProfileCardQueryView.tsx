import type { ReactNode } from 'react';

import { FailedQueryView, QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';

import type { ProfileCardDetail } from './detail/createProfileCardDetail';
import type { useProfileCardDetail } from './detail/useProfileCardDetail';
import { ProfileCardLoading } from './ProfileCardLoading';

type ProfileCardQueryViewProps = {
  profile: ReturnType<typeof useProfileCardDetail>;
  children: (detail: ProfileCardDetail) => ReactNode;
};

/** A card once its profile is there; until then the way back is open, whatever happens. */
export const ProfileCardQueryView = ({ profile, children }: ProfileCardQueryViewProps) => (
  <QueryView
    query={{ ...profile, data: profile.detail }}
    skeleton={<ProfileCardLoading />}
    failed={
      <Stack.View>
        <FailedQueryView query={profile} />
      </Stack.View>
    }
  >
    {children}
  </QueryView>
);

import { useEffect, useEffectEvent } from 'react';

import type { ApiBody } from '@/core/api/records/common';
import type { GatewayRecord } from '@/core/api/records/auth';

import { useAuthGatewayQuery } from './authQueries';
import { useMyProfile } from './profileQueries';
import type { MyProfile } from './profileQueries';
import type { SessionRecord } from './session';

export type InitData = { gateway: ApiBody<GatewayRecord>; myProfile: MyProfile };

type Options = { enabled: boolean; storeSession: (fields: Partial<SessionRecord>) => unknown };

const toSession = ({ gateway, myProfile }: InitData): Partial<SessionRecord> => {
  const { userState, reviewState = 'not_set', hasCommunityProfile } = gateway.data;
  const { id, userId, gender, age } = myProfile.data.profile;
  return { userState, reviewState, hasCommunityProfile, userId, profileId: id, gender, age };
};

/** What the app knows of a signed-in user from the start; each change of it reaches the session. */
export function useInitData({ enabled, storeSession }: Options): { initData?: InitData } {
  const { authGatewayData: gateway } = useAuthGatewayQuery(enabled);
  const { data: myProfile } = useMyProfile({ enabled });

  const onChange = useEffectEvent((initData: InitData) => void storeSession(toSession(initData)));

  useEffect(() => {
    if (gateway && myProfile) onChange({ gateway, myProfile });
  }, [gateway, myProfile]);

  return { initData: gateway && myProfile && { gateway, myProfile } };
}

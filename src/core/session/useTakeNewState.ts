import type { UserState } from '@/core/api/records/auth';

import { useAuthGatewayQuery } from './authQueries';
import { useSession } from './useSession';

/**
 * For a refusal of what the user's present state would allow: another window, or device, may have ended it.
 * Takes the new state over, which leads on by itself, and tells whether there is one.
 */
export function useTakeNewState() {
  const { refetchAuthGateway } = useAuthGatewayQuery();
  const { storeSession } = useSession();
  return async (present: UserState): Promise<boolean> => {
    const { data: gateway } = await refetchAuthGateway();
    const userState = gateway?.data.userState ?? present;
    if (userState === present) return false;
    await storeSession({ userState });
    return true;
  };
}

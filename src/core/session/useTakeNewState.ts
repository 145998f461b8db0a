import { isAnswerLost } from '@/core/api';
import type { UserState } from '@/core/api/records/auth';

import { useAuthGatewayQuery } from './authQueries';
import { useSession } from './useSession';

/**
 * For the failure of what the user's present state would allow. Where the server has refused it, another
 * window, or device, may have ended that state: takes the new one over, which leads on by itself, and tells
 * whether there is one.
 */
export function useTakeNewState() {
  const { refetchAuthGateway } = useAuthGatewayQuery();
  const { storeSession } = useSession();
  return async (error: unknown, present: UserState): Promise<boolean> => {
    if (isAnswerLost(error)) return false;
    const { data: gateway } = await refetchAuthGateway();
    const userState = gateway?.data.userState ?? present;
    if (userState === present) return false;
    await storeSession({ userState });
    return true;
  };
}

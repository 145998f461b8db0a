import { useDataSource } from '@/core/api';
import type { LikeCategory } from '@/core/api/records/person';
import { useChatSession } from '@/core/chat/useChatSession';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import type { AcceptLikeEvent } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';

import { useDeed } from './useDeed';
import type { DeedOutcome } from './useDeed';

type ReceivedLike = {
  profileId: number;
  category: LikeCategory;
  /** Where in the app it is accepted. */
  path: string;
  event: Omit<AcceptLikeEvent, 'myUserId'>;
};

/** Makes friends of the user and somebody who has asked. Never fails. */
export function useAcceptLike() {
  const { apiClient } = useDataSource();
  const { userId: myUserId } = useSession();
  const { refreshUnreadCount } = useChatSession();
  const { logAcceptLike } = useMatchFunnelLog();
  const carryOut = useDeed();

  return async ({ profileId, category, path, event }: ReceivedLike): Promise<DeedOutcome> => {
    const outcome = await carryOut({ deed: 'accept-like', profileId }, () =>
      apiClient.relation.postLikeAccept({ targetProfileId: profileId, category, path }),
    );
    if (outcome === 'done') logAcceptLike({ ...event, myUserId });
    // The new chat counts as unread.
    if (outcome !== 'refused') refreshUnreadCount();
    return outcome;
  };
}

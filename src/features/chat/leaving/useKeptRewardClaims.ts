import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { QueryKey, useDataSource } from '@/core/api';
import { useSession } from '@/core/session';
import { useTagNotification } from '@/ui/overlays';

import { keptClaimsOf, sendClaim } from './rewardClaims';

const RETRY_MS = 60_000;

/** Claims what the signed-in user is still owed for chats that they have left. */
export function useKeptRewardClaims(): void {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const { userId, hasSigninUserSession } = useSession();
  const { open } = useTagNotification();
  const cache = useQueryClient();
  const owner = hasSigninUserSession ? userId : undefined;

  const claimAll = useEffectEvent(async (of: number) => {
    for (const claim of keptClaimsOf(of).filter((kept) => !kept.isLeavingUnclear)) {
      try {
        await sendClaim(of, claim, apiClient.connection.postConnectionReward);
        open({ type: 'accent', message: t('대화방에 사용된 재화가 보상되었어요.t') });
        await cache.invalidateQueries({ queryKey: QueryKey.StoreBalances });
      } catch {
        // It stays kept, and the next round tries again.
      }
    }
  });

  useEffect(() => {
    if (owner === undefined) return undefined;
    void claimAll(owner);
    const timer = setInterval(() => void claimAll(owner), RETRY_MS);
    return () => clearInterval(timer);
  }, [owner]);
}

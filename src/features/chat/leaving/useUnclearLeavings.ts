import { useEffect, useEffectEvent } from 'react';

import { useSession } from '@/core/session';
import { MissingChannelError } from '@/platform/chat-service/types';

import { useChat } from '../connection/useChat';
import { forgetClaim, keepClaim, keptClaimsOf } from './rewardClaims';

/**
 * Once the chat service can be asked: whoever is out of a chat gets the refund that was claimed for leaving
 * it, and whoever is still in decides anew.
 */
export function useUnclearLeavings(canAsk: boolean): void {
  const { chatClient } = useChat();
  const { userId } = useSession();

  const settle = useEffectEvent(async () => {
    if (userId === undefined) return;
    for (const { isLeavingUnclear, ...claim } of keptClaimsOf(userId)) {
      if (!isLeavingUnclear) continue;
      try {
        await chatClient.getChannel(claim.chatServerUrl);
        forgetClaim(userId, claim);
      } catch (error) {
        if (error instanceof MissingChannelError) keepClaim(userId, claim);
      }
    }
  });
  useEffect(() => {
    if (canAsk) void settle();
  }, [canAsk]);
}

import { useQueryClient } from '@tanstack/react-query';

import type { LikeResponse } from '@/core/api/records/relation';
import { useChatSession } from '@/core/chat/useChatSession';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import type { SendLikeEvent } from '@/core/match/useMatchFunnelLog';

import { isAlreadyDoneError } from '../refusals';
import { recordDeed } from './recordDeed';
import type { DoneDeed } from './recordDeed';
import { renewIfGone } from './renewIfGone';
import { useLikeSheets } from './useLikeSheets';
import type { SendLikeRequest } from './useLikeSheets';
import { useTellRefusal } from './useTellRefusal';

export type LikeEvent = Omit<SendLikeEvent, 'likeResponse'>;

export type Like = SendLikeRequest &
  Pick<DoneDeed, 'slidesOutOf'> & {
    /** What analytics are told. Nothing when the person could not be described. */
    event: LikeEvent | Promise<LikeEvent | undefined>;
  };

/**
 * Sends likes and sparks from anywhere in the app. Each gives whether the person has one now, and never
 * fails: the user has left, or has been told what went wrong.
 */
export function useLikes() {
  const queryClient = useQueryClient();
  const { refreshUnreadCount } = useChatSession();
  const { sendLike, sendSpecialLike } = useLikeSheets();
  const { logSendLike } = useMatchFunnelLog();
  const tellRefusal = useTellRefusal();

  const perform =
    (send: typeof sendLike, deed: 'like' | 'raise-like' | 'ask-on-board') =>
    async ({ event, slidesOutOf, ...request }: Like): Promise<boolean> => {
      let likeResponse: LikeResponse | undefined;
      try {
        likeResponse = await send(request);
      } catch (error) {
        if (!isAlreadyDoneError(error)) {
          const isOnBoard = deed === 'ask-on-board';
          tellRefusal(error, { isOnBoard });
          // Whoever vanished from another list would be the one behind the post.
          if (!isOnBoard) renewIfGone(queryClient, error);
          return false;
        }
      }
      // Who answers a like with a like has accepted it.
      const isConnected = likeResponse?.type === 'connected';
      void recordDeed(queryClient, {
        deed: isConnected ? 'accept-like' : deed,
        profileId: request.targetProfileId,
        slidesOutOf,
      });
      if (isConnected) refreshUnreadCount();
      const described = likeResponse && (await event);
      if (described) logSendLike({ ...described, likeResponse });
      return true;
    };

  return {
    like: perform(sendLike, 'like'),
    spark: perform(sendSpecialLike, 'like'),
    /** Asks somebody whose face the user doesn't know. Only the board shows it. */
    askOnBoard: perform(sendLike, 'ask-on-board'),
    /** Makes a spark of a like that was sent before. */
    raiseToSpark: perform(sendSpecialLike, 'raise-like'),
  };
}

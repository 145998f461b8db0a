import { useQueryClient } from '@tanstack/react-query';

import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';
import { isAlreadyDoneError, isPointNotEnoughError } from '@/people/refusals';

import { useSendLikeAction } from '../likes/useSendLikeAction';
import type { StationItem } from '../lists/stationItem';
import { syncStationCachesOnInteraction } from '../sync/syncStationCachesOnInteraction';
import { getStationMutualHighRating } from './getStationMutualHighRating';
import { useStationRefusalHandler } from './useStationRefusalHandler';

/** Raises likes that were sent to sparks. Never fails: the row shows what has become of it. */
export function useStationResendSpecialLikeHandler() {
  const queryClient = useQueryClient();
  const { userId } = useSession();
  const { sendSpecialLike } = useSendLikeAction();
  const { logSendLike } = useMatchFunnelLog();
  const tellRefusal = useStationRefusalHandler();

  return async (item: StationItem): Promise<void> => {
    const { profileId, profileImageUrl, nickname, originData } = item;
    try {
      const likeResponse = await sendSpecialLike({
        targetProfileId: profileId,
        path: 'sent_like',
        tags: null,
        profile: { imageUrl: profileImageUrl, nickname },
      });
      logSendLike({
        source: 'sent_like',
        isSpecial: true,
        isResendSpecial: true,
        profile: originData,
        likeResponse,
        isBothUp: getStationMutualHighRating(item, userId),
      });
    } catch (error) {
      if (!isAlreadyDoneError(error)) {
        if (!isPointNotEnoughError(error)) tellRefusal(error);
        return;
      }
    }
    syncStationCachesOnInteraction(queryClient, { type: 'resend-special-like', profileId });
  };
}

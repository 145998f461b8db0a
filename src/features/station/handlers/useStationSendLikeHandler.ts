import { useQueryClient } from '@tanstack/react-query';

import type { LikeResponse } from '@/core/api/records/relation';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import type { SendLikeEvent } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';
import { isAlreadyDoneError, isPointNotEnoughError } from '@/people/refusals';

import { useSendLikeAction } from '../likes/useSendLikeAction';
import type { StationItem } from '../lists/stationItem';
import { syncStationCachesOnInteraction } from '../sync/syncStationCachesOnInteraction';
import { getStationMutualHighRating } from './getStationMutualHighRating';
import { useStationRefusalHandler } from './useStationRefusalHandler';

type Options = {
  /** Where the like is made, as the server is told. */
  path: string;
  /** The same, as analytics are told. */
  source: string;
  /** For lists that don't wait for the server's new rows. */
  removeItemByProfileId?: (profileId: number) => unknown;
  /** What analytics are told of the person, if not all that the list knows. */
  describe?: (item: StationItem) => Pick<SendLikeEvent, 'profile' | 'isBothUp'>;
  onSuccess?: () => unknown;
};

/** Sends likes to people in a list. Never fails: the row stays until the like is sent. */
export function useStationSendLikeHandler({
  path,
  source,
  removeItemByProfileId,
  describe,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const { userId } = useSession();
  const { sendLike } = useSendLikeAction();
  const { logSendLike } = useMatchFunnelLog();
  const tellRefusal = useStationRefusalHandler();

  const describeFully = (item: StationItem) => ({
    profile: item.originData,
    isBothUp: getStationMutualHighRating(item, userId),
  });

  return async (item: StationItem): Promise<void> => {
    const { profileId, profileImageUrl, nickname } = item;
    let likeResponse: LikeResponse;
    try {
      likeResponse = await sendLike({
        targetProfileId: profileId,
        path,
        tags: null,
        profile: { imageUrl: profileImageUrl, nickname },
      });
    } catch (error) {
      if (isAlreadyDoneError(error)) {
        syncStationCachesOnInteraction(queryClient, { type: 'send-like', profileId });
      } else if (!isPointNotEnoughError(error)) {
        tellRefusal(error);
      }
      return;
    }
    removeItemByProfileId?.(profileId);
    logSendLike({ source, likeResponse, ...(describe ?? describeFully)(item) });
    const type = likeResponse.category === 'like' ? 'send-like' : 'send-special-like';
    syncStationCachesOnInteraction(queryClient, { type, profileId });
    onSuccess?.();
  };
}

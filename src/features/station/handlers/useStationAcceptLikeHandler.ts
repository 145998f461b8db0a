import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';
import { useChatUnreadCount } from '@/features/chat/cache/useChatUnreadCount';
import { useTagNotification } from '@/ui/overlays';
import { isAlreadyDoneError } from '@/people/refusals';

import type { StationItem } from '../lists/stationItem';
import { syncStationCachesOnInteraction } from '../sync/syncStationCachesOnInteraction';
import { getReceivedLikeCreatedAt, isReceivedLikeExpired } from './receivedLike';
import { useStationRefusalHandler } from './useStationRefusalHandler';

type Options = {
  accept: (item: StationItem) => Promise<unknown>;
  removeItemByProfileId: (profileId: number) => () => void;
  /** What analytics are told of where the like came from. */
  resolveSource?: (item: StationItem) => string | undefined;
  onSuccess?: () => unknown;
};

/** Accepts received likes. Never fails: the row comes back when the server refuses. */
export function useStationAcceptLikeHandler({
  accept,
  removeItemByProfileId,
  resolveSource,
  onSuccess,
}: Options) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { userId } = useSession();
  const { open: openToast } = useTagNotification();
  const { logAcceptLike } = useMatchFunnelLog();
  const { updateUnreadCount } = useChatUnreadCount();
  const tellRefusal = useStationRefusalHandler();

  const complete = ({ profileId }: StationItem) => {
    syncStationCachesOnInteraction(queryClient, { type: 'accept-like', profileId });
    // The new chat counts as unread. Without a chat service the count follows with the next poll.
    updateUnreadCount({ context: 'accept-like', skipCache: true }).catch(() => undefined);
  };

  return async (item: StationItem): Promise<void> => {
    if (isReceivedLikeExpired(getReceivedLikeCreatedAt(item))) {
      openToast({ type: 'negative', message: t('기한이 지나 수락할 수 없어요.t') });
      return;
    }
    const undo = removeItemByProfileId(item.profileId);
    try {
      await accept(item);
    } catch (error) {
      if (isAlreadyDoneError(error)) return complete(item);
      undo();
      return tellRefusal(error);
    }
    logAcceptLike({
      source: resolveSource?.(item) ?? 'received_like',
      isSpecial: item.subRelation === 'receive_special_like',
      isSpecialMessage: Boolean(item.specialLikeMessage),
      myUserId: userId,
      profile: item.originData,
    });
    complete(item);
    onSuccess?.();
  };
}

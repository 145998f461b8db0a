import { useTranslation } from 'react-i18next';

import { useAcceptLike } from '@/people/deeds/useAcceptLike';
import { useTagNotification } from '@/ui/overlays';

import type { StationItem } from '../lists/stationItem';
import { getReceivedLikeCreatedAt, isReceivedLikeExpired } from './receivedLike';

type Options = {
  /** What analytics are told of where the like came from. */
  resolveSource?: (item: StationItem) => string;
  onAccepted?: () => unknown;
};

/** Accepts received likes, while there is time. */
export function useAcceptFromRow({ resolveSource, onAccepted }: Options) {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const accept = useAcceptLike();

  return async (item: StationItem): Promise<void> => {
    if (isReceivedLikeExpired(getReceivedLikeCreatedAt(item))) {
      openToast({ type: 'negative', message: t('기한이 지나 수락할 수 없어요.t') });
      return;
    }
    const outcome = await accept({
      profileId: item.profileId,
      category: item.hasReceivedSpecialLike ? 'special_like' : 'like',
      path: 'received_like',
      event: {
        source: resolveSource?.(item) ?? 'received_like',
        isSpecial: item.subRelation === 'receive_special_like',
        isSpecialMessage: Boolean(item.specialLikeMessage),
        profile: item.originData,
      },
    });
    if (outcome === 'done') onAccepted?.();
  };
}

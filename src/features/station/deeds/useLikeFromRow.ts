import { useSession } from '@/core/session';
import { useLikes } from '@/people/deeds/useLikes';
import type { LikeEvent } from '@/people/deeds/useLikes';

import type { StationItem } from '../lists/stationItem';
import { getStationMutualHighRating } from './getStationMutualHighRating';

type Options = {
  /** The list, as the server and analytics know it. */
  source: string;
  /** What analytics are told of the person, if not all that the list knows. */
  describe?: (item: StationItem) => Pick<LikeEvent, 'profile' | 'isBothUp'>;
  onLiked?: () => unknown;
};

const requestOf = ({ profileId, profileImageUrl, nickname }: StationItem) => ({
  targetProfileId: profileId,
  tags: null,
  profile: { imageUrl: profileImageUrl, nickname },
});

/** Sends likes to people in a list. They stay there until the like is sent. */
export function useLikeFromRow({ source, describe, onLiked }: Options) {
  const { userId } = useSession();
  const { like } = useLikes();

  const describeFully = (item: StationItem) => ({
    profile: item.originData,
    isBothUp: getStationMutualHighRating(item, userId),
  });

  return async (item: StationItem): Promise<void> => {
    const event = { source, ...(describe ?? describeFully)(item) };
    if (await like({ ...requestOf(item), path: source, event })) onLiked?.();
  };
}

/** Raises likes that were sent to sparks, which their rows then show. */
export function useSparkFromRow() {
  const { userId } = useSession();
  const { raiseToSpark } = useLikes();

  return async (item: StationItem): Promise<void> => {
    await raiseToSpark({
      ...requestOf(item),
      path: 'sent_like',
      event: {
        source: 'sent_like',
        isSpecial: true,
        isResendSpecial: true,
        profile: item.originData,
        isBothUp: getStationMutualHighRating(item, userId),
      },
    });
  };
}

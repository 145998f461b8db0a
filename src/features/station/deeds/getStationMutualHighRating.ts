import { isMutualHighRating } from '@/core/match/ratingRules';

import type { StationItem } from '../lists/stationItem';

/** Whether the user and the person have rated each other up. */
export const getStationMutualHighRating = (
  { originData }: Pick<StationItem, 'originData'>,
  myUserId: number | undefined,
): boolean =>
  isMutualHighRating({
    targetUserRatingList: originData.relation?.data?.ratings,
    myUserId,
    targetUserId: originData.profile.userId,
  });

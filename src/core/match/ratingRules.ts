import type { RatingEntry } from '@/core/api/records/person';

/** What the server calls a press on each rating button. */
export const RATING_TYPE_MAP = { down: 'down', up: 'up', double_up: 'up' } as const;

type Ratings = readonly Pick<RatingEntry, 'type' | 'targetUserId'>[];

/** Whether somebody has rated `userId` up; a relation's list holds the ratings of both sides. */
export const isHighlyRatedByUser = ({
  targetUserRatingList = [],
  userId,
}: {
  targetUserRatingList?: Ratings;
  userId?: number;
}): boolean =>
  userId !== undefined &&
  targetUserRatingList.some((rating) => rating.type === 'up' && rating.targetUserId === userId);

export const isMutualHighRating = ({
  targetUserRatingList,
  myUserId,
  targetUserId,
}: {
  targetUserRatingList?: Ratings;
  myUserId?: number;
  targetUserId?: number;
}): boolean =>
  isHighlyRatedByUser({ targetUserRatingList, userId: myUserId }) &&
  isHighlyRatedByUser({ targetUserRatingList, userId: targetUserId });

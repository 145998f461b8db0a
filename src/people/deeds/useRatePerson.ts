import { useQueryClient } from '@tanstack/react-query';

import { getErrorStatus, getErrorType, HttpStatus, useDataSource } from '@/core/api';
import type { EarnedPoints } from '@/core/api/records/relation';
import { useCountry } from '@/core/market';
import { RATING_TYPE_MAP } from '@/core/match/ratingRules';
import { useMatchFunnelLog } from '@/core/match/useMatchFunnelLog';
import type { GiveRatingEvent } from '@/core/match/useMatchFunnelLog';
import { useSession } from '@/core/session';

import { recordDeed } from './recordDeed';
import { renewIfGone } from './renewIfGone';

type Rating = {
  profileId: number;
  context: keyof typeof RATING_TYPE_MAP;
  /** Women's stars, 20 points each. */
  score?: number;
  isQaCard?: boolean;
  /** Men rate the cards of a round, whose limits the server wants to hear; elsewhere they are free. */
  isRound: boolean;
  event: Omit<GiveRatingEvent, 'context' | 'score'>;
};

type RatingOutcome =
  | { isRepeated: false; earned?: EarnedPoints }
  /** The user has rated this person before, perhaps on another device. */
  | { isRepeated: true };

const isRepeatedRating = (error: unknown) =>
  getErrorStatus(error) === HttpStatus.BAD_REQUEST && getErrorType(error) === 'duplicate_error';

/** Rates people. A failure reaches the caller, who knows what to say of it. */
export function useRatePerson() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { country } = useCountry();
  const { gender } = useSession();
  const { logGiveRating } = useMatchFunnelLog();

  return async ({
    profileId,
    context,
    score,
    isQaCard,
    isRound,
    event,
  }: Rating): Promise<RatingOutcome> => {
    const ratingType = RATING_TYPE_MAP[context];
    const { postRating, postRatingMan } = apiClient.relation;
    const rating = {
      targetProfileId: profileId,
      ratingType,
      path: isRound ? 'rating_tab' : 'others',
      score,
      isQaCard,
    };
    let outcome: RatingOutcome = { isRepeated: true };
    try {
      const { data } = await (isRound && gender === 'M'
        ? postRatingMan({ country, ...rating })
        : postRating(rating));
      outcome = { isRepeated: false, earned: data.earnedPoints[0] };
    } catch (error) {
      if (!isRepeatedRating(error)) {
        // The card of a round goes by itself.
        if (!isRound) renewIfGone(queryClient, error);
        throw error;
      }
    }
    if (!outcome.isRepeated || !isRound) logGiveRating({ ...event, context, score });
    void recordDeed(queryClient, { deed: `rate-${ratingType}`, profileId });
    return outcome;
  };
}

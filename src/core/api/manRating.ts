import { envConfig } from '@/core/config/envConfig';

import type { Market } from './records/common';

/** Rounds of the rating deck for men: their length in seconds and how many cards they hold. */
export const MAN_RATING = {
  KR: { LIMIT_SECOND: 3600, MAX_CARD_COUNT: 10, TOP_CARD_COUNT: 3 },
  JP: { LIMIT_SECOND: 3600, MAX_CARD_COUNT: 10, TOP_CARD_COUNT: 3 },
} as const satisfies Record<Market, object>;

/** Rounds last a minute in local builds, so that their end can be tried. */
export function getCardLimits(country: Market) {
  const { LIMIT_SECOND, MAX_CARD_COUNT, TOP_CARD_COUNT } = MAN_RATING[country];
  return {
    M: {
      limitSecond: envConfig.IS_LOCAL ? 60 : LIMIT_SECOND,
      maxCardCount: MAX_CARD_COUNT,
      topCardCount: TOP_CARD_COUNT,
    },
  };
}

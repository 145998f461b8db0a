/** Why the server and analytics are told that a profile was looked at. */
const RatingCardLookupType = {
  VIEW_MBTI_MATCH: 'view_mbti_match',
  TURN_BACK_CARD: 'turn_back_card',
  BOTH: 'both',
  GIVE_RATING_60: 'give_rating_60',
} as const;

export type LookupContext = (typeof RatingCardLookupType)[keyof typeof RatingCardLookupType];

/** How the user has looked through a card. */
export type PageTurns = { hasTurnedBack: boolean; hasSeenLast: boolean };

export function getLookupContext({ hasTurnedBack, hasSeenLast }: PageTurns) {
  if (hasTurnedBack && hasSeenLast) return RatingCardLookupType.BOTH;
  if (hasTurnedBack) return RatingCardLookupType.TURN_BACK_CARD;
  return hasSeenLast ? RatingCardLookupType.VIEW_MBTI_MATCH : undefined;
}

/** More stars than these say that the user likes the person. */
export const NEUTRAL_SCORE = 60;

/** Somebody whom the user likes isn't counted as looked at, however long they looked. */
export function getLookupOfScore(score: number, turns: PageTurns): LookupContext | undefined {
  if (score > NEUTRAL_SCORE) return undefined;
  return score === NEUTRAL_SCORE ? RatingCardLookupType.GIVE_RATING_60 : getLookupContext(turns);
}

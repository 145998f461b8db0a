/** What each paid action costs when the server names no price. */
export const BISCUIT_AMOUNT = {
  sendLike: 4,
  sendSpecialLike: 8,
  openConnection: 8,
  irregularPickUnlock: 2,
  irregularPickMore: 2,
  changeNickname: 12,
  profileUnlock: 2,
  nearbyRecommendationMore: 2,
} as const;

/** How many people a user rates to earn one biscuit. */
export const EARNING_POINT_REQUIREMENTS = { male: 25, female: 40 } as const;

/**
 * Ties the names of cached server data to the types and keys made from them. This one array yields
 * the union of names, the check at run time and the table of bare keys, so a name added here
 * reaches all three. React Query matches filters by prefix, so the bare key of a name also reaches
 * the entries that `createQueryKey` made with arguments.
 */
const names = [
  'AuthGateway',
  'StoreTransactionHistory',
  'StoreBalances',
  'StoreExpiringBalances',
  'StoreConsumableItem',
  'ConsumableProductDetail',
  'SubscriptionProductDetail',
  'StoreSubscriptionStatus',
  'StoreSubscriptionPlan',
  'NotificationPermission',
  'LocationPermission',
  'IosTrackingPermission',
  'QuestionList',
  'Religion',
  'resource',
  'QuestionMetadata',
  'QuestionCount',
  'MatchRatingCard',
  'RatingDeck',
  'NotificationMessage',
  'MyProfile',
  'UserProfile',
  'UserSetting',
  'NearbyHexList',
  'NearbyCardList',
  'NearbyBadge',
  'MatchRecommendationData',
  'IrregularMenuData',
  'RecommendationIrregularData',
  'ExploreTagRankList',
  'ExploreTagSearchList',
  'ExploreMatchTagCardList',
  'ExploreTagBadge',
  'PersonalityTestResult',
  'Maintenance',
  'getBadge',
  'IdentityVerification',
  'ChatChannels',
  'ChatChannelStatus',
  'ChatRoomChannel',
  'ChatConnection',
  'ChatMessages',
  'ChatProfiles',
  'ChatUnreadCount',
  'ChatUnreadCountFetched',
  'StationReceiveLike',
  'StationReceiveLikeMore',
  'StationReceiveRating',
  'StationReceiveRatingMore',
  'StationSendLike',
  'StationSendLikeMore',
  'StationSendRating',
  'StationSendRatingMore',
  'StationProfileView',
  'StationProfileViewMore',
  'CommunityUser',
  'CommunityMetadata',
  'CommunityPostDetail',
  'CommunityCommentList',
  'CommunityPostList',
  'CommunityMyPostList',
  'CommunityCommentReplies',
  'CommunityMyCommentList',
  'CommunityPostVoters',
  'CommunityCommentVoters',
  'CommunityMyUpvotedPosts',
  'CommunityActivity',
  'CommunityBadge',
  'CommunityReceivedLikes',
  'CommunitySentLikes',
  'CommunitySuspensionCheck',
  'ratingCardLimit',
  'minimum-supported-version',
  'one-time-token',
  'WEB_VERSION',
  'ACCOUNT_SETTING',
  'media',
] as const;

/**
 * Needs the `as const` above: without it this would be plain `string`, and a misspelt name would
 * compile.
 */
export type QueryKeyName = (typeof names)[number];

/**
 * Merges with the declaration in mutationMeta.ts, which adds another member to the same interface.
 */
declare module '@tanstack/react-query' {
  interface Register {
    /** Nothing is cached under a name that isn't registered here. */
    queryKey: RegisteredKey;
  }
}

/**
 * Only the first element is checked: ['UserProfile'] and ['UserProfile', 12] both fit, an empty
 * array doesn't.
 */
type RegisteredKey = readonly [QueryKeyName, ...unknown[]];

/** Web pages may name what has changed. */
export const isRegisteredKey = (key: readonly unknown[]): key is RegisteredKey =>
  names.some((name) => name === key[0]);

/** The names under which server data is cached; each alone matches every entry that begins with it. */
export const QueryKey = Object.fromEntries(names.map((name) => [name, [name]])) as unknown as {
  /**
   * Ties each name to its own key, which `Object.fromEntries` can't express, hence the cast:
   * `QueryKey.MyProfile` is ['MyProfile'].
   */
  readonly [Name in QueryKeyName]: readonly [Name];
};

/** A cache key: a registered name, then what the query was asked with. */
export const createQueryKey = <Name extends QueryKeyName, Args extends readonly unknown[]>(
  name: Name,
  ...args: Args
): readonly [Name, ...Args] => [name, ...args];

const names = [
  'country',
  'accessToken',
  'refreshToken',
  'userState',
  'userStateMeta',
  'reviewState',
  'hasCommunityProfile',
  'userId',
  'signedInAt',
  'profileId',
  'gender',
  'age',
  'signupWaitingForApproval',
  'ratingBasedMatchRecommendationTooltipShown',
  'checkInterestedFriendsTooltipShown',
  'bottomSheetSpecialLikeTooltipShown',
  'exploreTagDetailListHeaderTooltipShown',
  'communityNicknameChangeTooltipShown',
  'bonusBiscuitBottomSheetShown',
  'communityOpenBetaBottomSheetShown',
  'maleUserRatingCardLimitExpiredAt',
  'notificationPermissionGuideLastClosedDate',
  'communityActivityNotificationBannerDismissed',
  'nearbyOnboardingGuideShown',
  'exploreOnboardingGuideShown',
  'communityOnboardingGuideShown',
  'exploreTagListNewBadgeLastResetDate',
  'exploreTagListNewBadgeTagIds',
  'galleryDragTooltipShown',
  'liquidEkycApplicantId',
  'unclaimedChatRewards',
  'labCountryOverride',
  'labProfileShortcut',
  'labCommunityShortcut',
] as const;

type StoreKeyName = (typeof names)[number];

/** Every key that the app keeps on the device, beside the update policy and the persisted atoms. */
export const storeKey = {
  ...(Object.fromEntries(names.map((name) => [name, name])) as { [K in StoreKeyName]: K }),
  chatMessageEventSent: (channelUrl: string) => `chatMessageEventSent_${channelUrl}`,
};

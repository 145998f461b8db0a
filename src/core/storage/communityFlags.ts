import { getStoredBoolean, setStoredBoolean } from './storedValues';
import { storeKey } from './storeKey';

/** What the user has been told once in the community. */
export const getNicknameChangeTooltipShown = () =>
  getStoredBoolean(storeKey.communityNicknameChangeTooltipShown);
export const setNicknameChangeTooltipShown = () =>
  setStoredBoolean(storeKey.communityNicknameChangeTooltipShown, true);

export const getActivityNotificationBannerDismissed = () =>
  getStoredBoolean(storeKey.communityActivityNotificationBannerDismissed);
export const setActivityNotificationBannerDismissed = () =>
  setStoredBoolean(storeKey.communityActivityNotificationBannerDismissed, true);

import { deviceLinking } from '@/platform/linking';

/** Helpers that many screens need, under the names by which they take them. */
export { parseFeatureSuspensionInfo } from '@/core/api';
export { reportBugsnag } from '@/core/crash';
export { getFormatTimeAgo, getTimeRemaining } from '@/core/dates/relativeTime';
export { safeRouter } from '@/core/navigation/safeRouter';
export {
  getActivityNotificationBannerDismissed,
  getNicknameChangeTooltipShown,
  setActivityNotificationBannerDismissed,
  setNicknameChangeTooltipShown,
} from '@/core/storage/communityFlags';
export { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';

export const openSettings = () => deviceLinking.openAppSettings();

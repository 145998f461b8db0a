import { calculateDateDifferenceFromNow } from '@/core/dates/relativeTime';
import { translate } from '@/core/i18n';

/** How long a received like can be accepted. Expiry and the days left have to agree. */
export const ACCEPT_DAYS = 7;

/** The whole days that are left to accept a like of that server time. */
export function formatWeekDeadlineMessage(createdAt: string): string {
  const days = Math.floor(ACCEPT_DAYS - calculateDateDifferenceFromNow(createdAt));
  return days > 0 ? translate('{{value}}일 남음.t', { value: days }) : translate('곧 사라져요.t');
}

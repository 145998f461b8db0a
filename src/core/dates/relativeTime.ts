import { translate } from '@/core/i18n';

import { parseServerTime } from './serverTime';

const HOUR = 60;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;

/** Whole minutes from the server time to now; nothing for a text that is no time. */
function minutesSince(time: string) {
  const instant = parseServerTime(time);
  return instant.isValid() ? Math.floor((Date.now() - instant.valueOf()) / 60_000) : undefined;
}

/** How long ago something happened: "3분 전". A clock that runs behind the server's gives "지금 막". */
export function getFormatTimeAgo(time: string): string {
  const minutes = minutesSince(time);
  if (minutes === undefined) return '';
  if (minutes < 1) return translate('지금 막.t');
  if (minutes < HOUR) return translate('{{value}}분 전.t', { value: minutes });
  if (minutes < DAY) return translate('{{value}}시간 전.t', { value: Math.floor(minutes / HOUR) });
  if (minutes < MONTH) return translate('{{value}}일 전.t', { value: Math.floor(minutes / DAY) });
  return translate('{{value}}개월 전.t', { value: Math.floor(minutes / MONTH) });
}

/** How long something still stands: "3시간 남음". */
export function getTimeRemaining(time: string): string {
  const minutes = minutesSince(time);
  if (minutes === undefined) return '';
  const left = -minutes;
  if (left <= 0) return translate('기간 만료.t');
  if (left < HOUR) return translate('{{value}}분 남음.t', { value: left });
  if (left < DAY) return translate('{{value}}시간 남음.t', { value: Math.floor(left / HOUR) });
  return translate('{{value}}일 남음.t', { value: Math.floor(left / DAY) });
}

/** The days, with their fraction, from the time to now. */
export const calculateDateDifferenceFromNow = (time: string): number =>
  (Date.now() - parseServerTime(time).valueOf()) / (DAY * 60_000);

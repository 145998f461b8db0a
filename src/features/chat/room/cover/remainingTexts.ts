import { formatClock } from '@/core/dates/formatClock';
import { translate } from '@/core/i18n';

import type { RemainTime } from '../../parts/remainTime';

/** How long the chat can still be opened; empty in the last minute. */
export function getOpeningTimeText({ days, hours, minutes }: RemainTime): string {
  if (days >= 2) return translate('{{value}}일 안에 대화를 열 수 있어요.t', { value: days });
  if (hours >= 1) return translate('{{value}}시간 안에 대화를 열 수 있어요.t', { value: hours });
  if (minutes >= 1) return translate('{{value}}분 안에 대화를 열 수 있어요.t', { value: minutes });
  return '';
}

/** The countdown to the connection's end: days, then hours, then a running clock. */
export function getCountdownText({ days, hours, minutes, seconds }: RemainTime): string {
  if (hours === 0 && minutes === 0 && seconds === 0) return translate('잠시 후 연결이 종료돼요.t');
  if (days >= 2) return translate('{{value}}일 남음.t', { value: days });
  if (hours >= 12) return translate('{{value}}시간 남음.t', { value: hours });
  return formatClock((hours * 60 + minutes) * 60 + seconds);
}

import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { translate } from '@/core/i18n';

/** Time of day on this device: "오후 1:07". */
export function getAmpmDateString(time: number): string {
  const date = new Date(time);
  const half = date.getHours() < 12 ? translate('오전.t') : translate('오후.t');
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${half} ${date.getHours() % 12 || 12}:${minutes}`;
}

/** How long ago something happened; a time ahead of this device's clock counts as now. */
export const timeAgo = (time: number): string => getFormatTimeAgo(new Date(time).toISOString());

/** A calendar day with its year: "2026년 5월 1일". */
const formatDateWithKor = (date: Date): string =>
  translate('{{year}}년 {{month}}월 {{day}}일.t', {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
  });

export const isSameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();

/** The day as people name it in a conversation. */
export function formatDay(date: Date): string {
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1);
  if (isSameDay(date, today)) return translate('오늘.t');
  if (isSameDay(date, yesterday)) return translate('어제.t');
  return formatDateWithKor(date);
}

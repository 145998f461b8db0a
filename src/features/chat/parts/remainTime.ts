import { parseServerTime } from '@/core/dates/serverTime';

const SECOND = 1000;
const DAY_HOURS = 24;

/** When old chats begin to be deleted, half a year after their last message. */
const HARD_DELETE_START_AT = '2026-07-13T00:00:00+09:00';

export const isHardDeleteStarted = () => Date.now() >= Date.parse(HARD_DELETE_START_AT);

/** `hours` are all whole hours left, those within the days too. */
export type RemainTime = { days: number; hours: number; minutes: number; seconds: number };

/** The time left until a date; none for a date that has passed or isn't there. */
export function calcRemainTime(date?: string | null): RemainTime {
  const left = date ? Math.max(0, parseServerTime(date).valueOf() - Date.now()) : 0;
  const wholeSeconds = Math.floor((left || 0) / SECOND);
  const wholeMinutes = Math.floor(wholeSeconds / 60);
  const hours = Math.floor(wholeMinutes / 60);
  return {
    days: Math.floor(hours / DAY_HOURS),
    hours,
    minutes: wholeMinutes % 60,
    seconds: wholeSeconds % 60,
  };
}

export const isExpired = ({ days, hours, minutes, seconds }: RemainTime) =>
  days === 0 && hours === 0 && minutes === 0 && seconds === 0;

/** The same time of day, that many calendar days earlier. */
export function getAgoDate(date: Date, days: number): Date {
  const earlier = new Date(date);
  earlier.setDate(earlier.getDate() - days);
  return earlier;
}

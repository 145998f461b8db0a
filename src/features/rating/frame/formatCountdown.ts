import { parseServerTime } from '@/core/dates/serverTime';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** What is left until a server time, without whole days: "00:39:59". */
export function formatCountdown(date: string, now: number): string {
  const left = Math.max(0, parseServerTime(date).valueOf() - now);
  return [(left % DAY) / HOUR, (left % HOUR) / MINUTE, (left % MINUTE) / SECOND]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}

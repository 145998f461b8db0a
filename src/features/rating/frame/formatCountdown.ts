import { formatClock } from '@/core/dates/formatClock';
import { parseServerTime } from '@/core/dates/serverTime';

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;

/** What is left until a server time, without whole days: "00:39:59". */
export function formatCountdown(date: string, now: number): string {
  const left = Math.max(0, parseServerTime(date).valueOf() - now);
  return formatClock((left % DAY) / SECOND);
}

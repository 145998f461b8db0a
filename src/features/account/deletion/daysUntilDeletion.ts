import { parseServerTime } from '@/core/dates/serverTime';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Days that a pending deletion can still be taken back. They end earlier by as much as the device's clock
 * is ahead of UTC, so that nobody counts on the last hours.
 */
export function daysUntilDeletion(deletionTime: string | undefined, now = new Date()): number {
  if (!deletionTime) return 0;
  const end = parseServerTime(deletionTime).valueOf() + now.getTimezoneOffset() * MINUTE;
  return Math.max(0, Math.ceil((end - now.getTime()) / DAY));
}

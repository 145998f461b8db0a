import { parseServerTime } from '@/core/dates/serverTime';

/** Whole seconds that are left until so many hours after a server time. */
export function calculateTimeAfterHours(createdAt: string, hours: number): number {
  const end = parseServerTime(createdAt).valueOf() + hours * 3600 * 1000;
  return Math.max(0, Math.floor((end - Date.now()) / 1000));
}

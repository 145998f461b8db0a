import { parseServerTime } from '@/core/dates/serverTime';

/** "2026-03-05" and "14:30:00", by the device's clock. */
export function formatIsoToLocalDatetime(iso: string): { date: string; time: string } {
  const instant = parseServerTime(iso);
  return { date: instant.format('YYYY-MM-DD'), time: instant.format('HH:mm:ss') };
}

/*
 * Gives lengths of time in milliseconds, the server's time format and a person's age, with dates
 * read in UTC.
 */
import type { ServerTime } from '../../src/core/api/records/common';

export const second = 1000;
export const minute = 60 * second;
export const hour = 60 * minute;
export const day = 24 * hour;

/** The server writes its times in UTC without a zone mark. */
export const serverTime = (at: number): ServerTime => new Date(at).toISOString().slice(0, 19);

/**
 * Counts full years: someone born on 2000-05-20 is 23 on 2024-05-19 and 24 the day after.
 */
export function ageOn(birthday: string, now: number): number {
  const [year = 0, month = 1, date = 1] = birthday.split('-').map(Number);
  const today = new Date(now);
  const hadBirthday =
    today.getUTCMonth() + 1 > month ||
    (today.getUTCMonth() + 1 === month && today.getUTCDate() >= date);
  return today.getUTCFullYear() - year - (hadBirthday ? 0 : 1);
}

import dayjs from 'dayjs';

/** Whether a tooltip that shows once a day, from `resetHour` on, is due again. */
export function isTooltipResetRequired(now: Date, lastShown: Date, resetHour: number): boolean {
  return !dayjs(now).isSame(lastShown, 'day') && now.getHours() >= resetHour;
}

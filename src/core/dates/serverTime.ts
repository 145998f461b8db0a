import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** The server's date-times carry no zone and mean UTC; what comes back is in the device's zone. */
export const parseServerTime = (text: string): Dayjs => dayjs.utc(text).local();

/** The calendar day of a server time as this device sees it: "2026-05-01". */
export const toLocalDateText = (text: string): string => parseServerTime(text).format('YYYY-MM-DD');

/** Date and time on this device, such as "2026.05.01 09:30", with the separator between the date's parts. */
export const formatUtcStringToLocalDateString = (text: string, separator = '-'): string =>
  parseServerTime(text).format(`YYYY${separator}MM${separator}DD HH:mm`);

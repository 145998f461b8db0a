import { i18n } from '@/core/i18n';

import { parseServerTime } from './serverTime';

/** The calendar day of a server time on this device, as the user's language writes it: "2026.05.01". */
export const formatDate = (time: string): string =>
  parseServerTime(time).format(i18n.language === 'ja' ? 'YYYY/MM/DD' : 'YYYY.MM.DD');

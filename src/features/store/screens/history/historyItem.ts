import type { TFunction } from 'i18next';

import type { TransactionHistory } from '@/core/api/records/store';
import { formatUtcStringToLocalDateString } from '@/core/dates/serverTime';

export type HistoryItem = {
  id: number;
  date: string;
  expiryDate?: string;
  content: string;
  description?: string;
  increment: number;
  balance: number;
};

/** The day without its century: "24.05.01". */
export const toShortDate = (time: string): string =>
  formatUtcStringToLocalDateString(time, '.').split(' ', 1)[0]?.slice(2) ?? '';

/** The reason for a change says more than its item, except where the item has expired. */
export function convertTransactionHistoryToItem(
  t: TFunction,
  { id, createdAt, expiredAt, itemName, context, increment, balance }: TransactionHistory,
): HistoryItem {
  const isExpiry = context === t('사용기한 만료.t');
  return {
    id,
    date: toShortDate(createdAt),
    expiryDate: expiredAt ? toShortDate(expiredAt) : undefined,
    content: isExpiry ? itemName : context || itemName,
    description: isExpiry ? context : undefined,
    increment,
    balance,
  };
}

import type { TransactionHistory } from '@/core/api/records/store';
import { i18n, initI18n } from '@/core/i18n';

import { convertTransactionHistoryToItem } from './historyItem';
import { shortenNumber } from './shortenNumber';

beforeAll(() => initI18n('ja'));

test.each([
  [999, '999', '999'],
  [1000, '1000', '1000'],
  [1001, '1K', '1K'],
  [1050, '1K', '1.05K'],
  [1999, '1.9K', '1.99K'],
  [12_345, '12.3K', '12.34K'],
  [1_000_000, '1000K', '1000K'],
  [1_234_567, '1.2M', '1.23M'],
  [1.5e12, '1.5T', '1.5T'],
  [5e15, '5000T', '5000T'],
  [-5000, '-5000', '-5000'],
])('%d is %s in short, or %s', (value, short, longer) => {
  expect(shortenNumber(value)).toBe(short);
  expect(shortenNumber(value, { fixed: 2 })).toBe(longer);
});

const history: TransactionHistory = {
  id: 1,
  createdAt: '2024-05-01T03:00:00',
  expiredAt: null,
  increment: 5,
  itemName: 'ビスケット',
  context: '',
  balance: 25,
};

test.each([
  ['a reason', { context: '購入' }, { content: '購入' }],
  ['no reason', {}, { content: 'ビスケット' }],
  [
    'an expiry',
    { context: '使用期限切れ' },
    { content: 'ビスケット', description: '使用期限切れ' },
  ],
  [
    'biscuits that will expire',
    { expiredAt: '2025-05-01T03:00:00' },
    { content: 'ビスケット', expiryDate: '25.05.01' },
  ],
])('a change with %s', (_name, fields, texts) => {
  expect(convertTransactionHistoryToItem(i18n.t, { ...history, ...fields })).toEqual({
    id: 1,
    date: '24.05.01',
    increment: 5,
    balance: 25,
    ...texts,
  });
});

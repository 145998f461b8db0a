import type {
  ExpiringBalance,
  StoreBalance,
  TransactionHistories,
} from '../../src/core/api/records/store';
import { createTestServer } from '../testServer';
import { day } from '../world/time';

const receipt = {
  itemCategory: 'point',
  itemId: 2,
  receiptType: 'google_play_store',
  receiptCode: 'GPA.1',
  receiptDetail: '',
};

it('credits a receipt once and refuses one that the store has not settled', async () => {
  const user = await createTestServer().as('010-0000-1002');
  expect((await user.post('/store/v1/item', receipt)).data).toEqual({
    purchasedBalanceAmount: 60,
    updatedBalanceAmount: 60,
  });
  expect((await user.post('/store/v1/item', receipt)).type).toBe('duplicate_error');
  const onTheWeb = { ...receipt, receiptType: 'web', receiptCode: 'WEB.1' };
  expect((await user.post('/store/v1/item', onTheWeb)).data).toMatchObject({
    purchasedBalanceAmount: 75,
  });
  const pending = await user.post('/store/v1/item', { ...receipt, receiptCode: 'GPA.pending' });
  expect(pending.type).toBe('invalid_request_error');
});

it('spends the biscuits that expire first and lets the rest expire in time', async () => {
  const server = createTestServer();
  const man = await server.as('010-0000-1001');
  const woman = await server.as('010-0000-2001');
  await man.post(`/relation/v1/like/${woman.profileId}/send`, {
    category: 'special_like',
    message: '',
  });
  expect((await man.get<ExpiringBalance[]>('/store/v1/balance/expiring')).data).toMatchObject([
    { amount: 12 },
  ]);
  server.pass(21 * day);
  expect((await man.get<StoreBalance[]>('/store/v1/balance')).data[0]?.balance).toBe(100);
  const [last] = (await man.get<TransactionHistories>('/store/v1/transaction-history')).data
    .transactionHistories;
  expect(last).toMatchObject({ increment: -12, balance: 100, context: '사용기한 만료' });
});

import { QueryClient } from '@tanstack/react-query';

import type { ApiClient } from '@/core/api';

import { createCredit } from './creditPurchase';
import { balancesQuery, packsQuery } from './storeQueries';

jest.mock('@/core/analytics');
jest.mock('@/platform/billing', () => jest.requireActual('../__tests__/testBilling'));

const balance = (points: number) => ({ data: [{ category: 'point', balance: points }] });

test('a balance that was asked for before a purchase, and comes after it, is not shown', async () => {
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  let answerLate = (_: ReturnType<typeof balance>) => undefined as void;
  const getStoreBalances = jest.fn(
    () => new Promise<ReturnType<typeof balance>>((resolve) => (answerLate = resolve)),
  );
  const postItem = async () => ({
    data: { purchasedBalanceAmount: 20, updatedBalanceAmount: 25 },
  });
  const apiClient = { store: { getStoreBalances, postItem } } as unknown as ApiClient;
  const productId = 'tolvane_point_20';
  queryClient.setQueryData(packsQuery(apiClient).queryKey, {
    products: [{ iapItem: { id: productId }, serverItem: { id: 1 }, customItem: {} }],
  } as never);

  const early = queryClient.fetchQuery(balancesQuery(apiClient)).catch(() => undefined);
  await createCredit({ apiClient, queryClient })({ productId, transactionId: 'GPA.1' });
  answerLate(balance(5));
  await early;
  expect(queryClient.getQueryData(balancesQuery(apiClient).queryKey)).toEqual(balance(25).data);
  queryClient.clear();
});

import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { ApiError, DataSourceContext, type ApiClient } from '@/core/api';
import type { PurchaseReceipt } from '@/core/api/records/store';
import { SessionContext, type Session } from '@/core/session';
import type { StorePurchase } from '@/platform/billing/types';
import { TagNotificationContext } from '@/ui/overlays';

import {
  lateStoreConnection,
  PurchaseProvider,
  usePurchaseContext,
} from '../core/PurchaseProvider';
import { StoreConnection } from '../core/StoreConnection';
import type { SaleEnd } from '../core/sales';
import { refusePurchase, reportPurchase } from './testBilling';

const packs = ['tolvane_point_60', 'tolvane_point_20'];
const plans = ['tolvane_chatplan', 'tolvane_chatplan_basic'];

export const refusal = (type: string, description = '') =>
  new ApiError(
    Object.assign(new Error('refused'), {
      isAxiosError: true,
      response: { status: 400, data: { status_code: 400, content: { type, description } } },
    }),
  );

type Options = {
  /** The plan that the user has: 1 is the lower one, 2 the higher. */
  planId?: number;
  isSubscriptionAvailable?: boolean;
  /** Without it the server can't say at first which plan runs. */
  isStatusKnown?: boolean;
  /** Without it the first call for the plans on sale fails. */
  arePlansKnown?: boolean;
};

/** For tests: the app's store with its server, which credits every receipt until the test says otherwise. */
export async function createTestStore({
  planId,
  isSubscriptionAvailable = true,
  isStatusKnown = true,
  arePlansKnown = true,
}: Options = {}) {
  // So that `act` waits for the news of the cache.
  notifyManager.setScheduler(queueMicrotask);
  lateStoreConnection.supply(StoreConnection);
  let subscribedPlan = planId;
  const server = {
    getStoreProduceItems: jest.fn(async () => ({
      data: { produceItems: packs.map((type, id) => ({ id, type, amount: id ? 20 : 60 })) },
    })),
    getStoreSubscriptionPlan: jest.fn(async () => ({
      data: plans.map((productId, index) => ({ id: index + 1, productId, features: {} })),
    })),
    getStoreSubscription: jest.fn(async () => ({
      data: {
        hasActiveSubscription: subscribedPlan !== undefined,
        subscription: subscribedPlan && { planId: subscribedPlan, transactionToken: 'running' },
      },
    })),
    getStoreBalances: jest.fn(async () => ({ data: [] })),
    postItem: jest.fn(async (_receipt: PurchaseReceipt) => ({
      data: { purchasedBalanceAmount: 60, updatedBalanceAmount: 80 },
    })),
    postStoreSubscription: jest.fn(async (request: { planId: number }) => {
      subscribedPlan = request.planId;
      return { data: { status: 'active' } };
    }),
  };
  if (!isStatusKnown) {
    const { getStoreSubscription: status } = server;
    status.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  }
  if (!arePlansKnown) server.getStoreSubscriptionPlan.mockRejectedValueOnce(new Error('offline'));
  const toast = jest.fn();
  const client = new QueryClient({
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity, networkMode: 'always' },
      mutations: { gcTime: Infinity },
    },
  });
  const dataSource = { apiClient: { store: server } as unknown as ApiClient };
  const session = {
    hasSigninUserSession: true,
    userId: 1,
    isSubscriptionAvailable,
  } as Session;

  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <DataSourceContext.Provider value={dataSource}>
        <SessionContext.Provider value={session}>
          <TagNotificationContext.Provider value={{ open: toast }}>
            <PurchaseProvider>{children}</PurchaseProvider>
          </TagNotificationContext.Provider>
        </SessionContext.Provider>
      </DataSourceContext.Provider>
    </QueryClientProvider>
  );
  const { result } = renderHook(usePurchaseContext, { wrapper });
  await act(async () => undefined);

  const ends: SaleEnd[] = [];
  const findOnSale = <Product extends { iapItem: { id: string } }>(
    products: Product[],
    id: string,
  ) => {
    const product = products.find(({ iapItem }) => iapItem.id === id);
    if (!product) throw new Error(`${id} is not on sale`);
    return product;
  };
  /** Presses a button, and doesn't wait for the end of the sale. */
  const press = (sell: () => Promise<SaleEnd>) =>
    act(async () => void sell().then((end) => ends.push(end)));

  return {
    now: () => result.current,
    server,
    /** How the sales have ended, in their order. */
    ends: () => ends.map((end) => end.result),
    toasts: () => toast.mock.calls.map(([{ message }]: [{ message: string }]) => message),
    buyPack: (id = 'tolvane_point_20') =>
      press(() =>
        result.current.buyPack(findOnSale(result.current.consumable.products, id), {
          source: 'store',
        }),
      ),
    buyPlan: (id: string) =>
      press(() =>
        result.current.buyPlan(findOnSale(result.current.subscription.products, id), {
          source: 'subscription_store',
        }),
      ),
    reportPurchase: (purchase: StorePurchase) => act(async () => reportPurchase(purchase)),
    refusePurchase: (code: string) => act(async () => refusePurchase({ code, message: code })),
    restore: () => act(() => result.current.restorePurchases()),
  };
}

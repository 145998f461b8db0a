import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { ApiError, DataSourceContext, type ApiClient } from '@/core/api';
import type { PurchaseReceipt } from '@/core/api/records/store';
import { SessionContext, type Session } from '@/core/session';
import type { StorePurchase } from '@/platform/billing/types';
import { TagNotificationContext } from '@/ui/overlays';

import { lateStoreConnection, PurchaseProvider } from '../core/PurchaseProvider';
import { usePurchaseContext } from '../core/usePurchaseContext';
import { StoreConnection } from '../flows/StoreConnection';
import { useConsumablePurchase } from '../flows/useConsumablePurchase';
import { useSubscriptionPurchase } from '../flows/useSubscriptionPurchase';
import { reportError, reportPurchase } from './testBilling';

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
};

/** For tests: the app's store with its server, which credits every receipt until the test says otherwise. */
export async function createTestStore({ planId, isSubscriptionAvailable = true }: Options = {}) {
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
  const toast = jest.fn();
  const client = new QueryClient({
    defaultOptions: {
      queries: { retry: false, gcTime: Infinity, networkMode: 'always' },
      mutations: { gcTime: Infinity },
    },
  });
  const dataSource = { apiClient: { store: server } as unknown as ApiClient };
  const session = { hasSigninUserSession: true, isSubscriptionAvailable } as Session;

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
  const { result } = renderHook(
    () => ({
      context: usePurchaseContext(),
      ...useConsumablePurchase(),
      ...useSubscriptionPurchase(),
    }),
    { wrapper },
  );
  await act(async () => undefined);

  const outcome = { onSuccess: jest.fn(), onError: jest.fn(), onUnanswered: jest.fn() };
  return {
    now: () => result.current,
    server,
    outcome,
    toasts: () => toast.mock.calls.map(([{ message }]: [{ message: string }]) => message),
    /** Presses a pack's button. */
    buyPack: () =>
      act(async () => {
        const [consumableProduct] = result.current.context.consumable.products;
        if (!consumableProduct) throw new Error('Nothing is on sale');
        await result.current
          .purchaseConsumableProduct({
            consumableProduct,
            metadata: { source: 'store' },
            ...outcome,
          })
          .catch(() => undefined);
      }),
    buyPlan: (id: string) =>
      act(async () => {
        const subscriptionProduct = result.current.context.subscription.products.find(
          ({ iapItem }) => iapItem.id === id,
        );
        if (!subscriptionProduct) throw new Error(`${id} is not on sale`);
        await result.current.purchaseSubscriptionProduct({
          subscriptionProduct,
          metadata: { source: 'subscription_store' },
          ...outcome,
        });
      }),
    reportPurchase: (purchase: StorePurchase) => act(async () => reportPurchase(purchase)),
    reportError: (code: string) => act(async () => reportError({ code, message: code })),
    restore: (options: Parameters<typeof result.current.context.restorePurchases>[0]) =>
      act(() => result.current.context.restorePurchases(options)),
  };
}

/*
 * Reads what the store offers, the balances and the history, and hands in purchases and
 * subscriptions. The two paying calls share `whilePaying`, as the user can't go on until they end.
 * They may be sent again after a lost answer, though not by themselves, so one press waits for a
 * single request.
 */
import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';
import type {
  ConsumableActionType,
  ConsumableItem,
  ExpiringBalance,
  ProduceItems,
  PurchaseReceipt,
  PurchaseResult,
  StoreBalance,
  SubscriptionPlan,
  SubscriptionRegistered,
  SubscriptionRegistration,
  SubscriptionStatus,
  TransactionHistories,
} from '../records/store';

type ConsumableItemQuery = { consumableActionType: ConsumableActionType; feature?: string };

/** The app is locked until the server has answered, and asking it again credits nothing twice. */
const whilePaying = { timeout: 15_000, lostAnswer: 'repeat' } as const;

export const getStoreData = (client: HttpCalls) => ({
  getStoreProduceItems: () =>
    client.get<ApiBody<ProduceItems>>('/api/mirvo/store/v1/produce-items'),
  getStoreSubscriptionPlan: () =>
    client.get<ApiBody<SubscriptionPlan[]>>('/api/mirvo/store/v1/subscription/plan'),
  getStoreSubscription: () =>
    client.get<ApiBody<SubscriptionStatus>>('/api/mirvo/store/v1/subscription'),
  postStoreSubscription: (request: SubscriptionRegistration) =>
    client.post<ApiBody<SubscriptionRegistered>>(
      '/api/mirvo/store/v1/subscription',
      request,
      whilePaying,
    ),
  getStoreBalances: () => client.get<ApiBody<StoreBalance[]>>('/api/mirvo/store/v1/balance'),
  getStoreExpiringBalances: () =>
    client.get<ApiBody<ExpiringBalance[]>>('/api/mirvo/store/v1/balance/expiring'),
  postItem: (receipt: PurchaseReceipt) =>
    client.post<ApiBody<PurchaseResult>>('/api/mirvo/store/v1/item', receipt, whilePaying),
  getConsumableItemBy: (params: ConsumableItemQuery) =>
    client.get<ApiBody<ConsumableItem>>('/api/mirvo/store/v1/consumable-item', { params }),
  // Called without arguments it asks for the history from its start; `previousId` continues from
  // an entry already loaded.
  getStoreTransactionHistories: (params: { previousId?: number } = {}) =>
    client.get<ApiBody<TransactionHistories>>('/api/mirvo/store/v1/transaction-history', {
      params,
    }),
});

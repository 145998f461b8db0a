import type { QueryClient } from '@tanstack/react-query';

import { userEvent, type EventProperties } from '@/core/analytics';
import { HttpStatus, type ApiClient } from '@/core/api';
import type { SubscriptionStatus } from '@/core/api/records/store';
import { reportBugsnag } from '@/core/crash';

import { getPurchaseType } from './productKinds';
import {
  extractErrorForLogging,
  extractHttpErrorInfo,
  extractPurchaseForLogging,
} from './purchaseLogging';
import type { Credit, PurchaseParts } from './purchaseMachine';
import { balancesQuery, packsQuery, plansQuery, subscriptionQuery } from './storeQueries';
import type { PurchaseMetadata, StorePurchase } from './types';

/** Only the Android store numbers its orders like this. */
const isAndroidOrder = (transactionId: string) => transactionId.startsWith('GPA');

/** Gateways say this when they have heard nothing of the server, which may have done its work. */
const gatewayStatuses = [502, 503, 504];

/** The server has done its work, but what came of it can't be read. */
const isSuccess = (status: number) => status < 400;

/** The call has ended without the server's own refusal. */
export function isUnanswered(error: unknown): boolean {
  const { error: failure, status } = extractHttpErrorInfo(error);
  if (!failure) return false;
  return !status || isSuccess(status) || gatewayStatuses.includes(status);
}

/** What a refusal says of a receipt for which the server has nothing left to do. */
function readSettled(error: unknown): Credit | undefined {
  const { status, body } = extractHttpErrorInfo(error);
  if (status !== HttpStatus.BAD_REQUEST) return undefined;
  const { type, description } = body?.content ?? {};
  if (type === 'duplicate_error') return 'known';
  const isOff =
    type === 'invalid_request_error' && description === 'purchase_is_either_pending_or_canceled';
  return isOff ? 'nothing' : undefined;
}

/** The status as text, without the token that stands for the subscription at the store. */
const describeStatus = (status?: SubscriptionStatus) =>
  JSON.stringify(status, (key, value: unknown) => (key === 'transactionToken' ? undefined : value));

function findProduct<Product extends { iapItem: { id: string } }>(
  products: readonly Product[],
  productId: string,
): Product {
  const product = products.find(({ iapItem }) => iapItem.id === productId);
  if (!product) throw new Error('product_not_found');
  return product;
}

type Sold = { title: string; price: number; currency: string } & EventProperties;

function logRevenue(
  { productId, transactionId, dataAndroid, signatureAndroid }: StorePurchase,
  metadata: PurchaseMetadata | undefined,
  { title, price, currency, ...amounts }: Sold,
) {
  const properties = {
    $quantity: 1,
    product_id: productId,
    product_name: title,
    ...amounts,
    source: metadata?.source,
    context: metadata?.context,
  };
  userEvent.logPurchase(
    transactionId ?? '',
    productId,
    price,
    currency,
    dataAndroid ?? '',
    properties,
    signatureAndroid ?? '',
  );
}

type Server = { apiClient: ApiClient; queryClient: QueryClient };

/** Has the server credit point packs and start plans. */
export function createCredit({ apiClient, queryClient }: Server): PurchaseParts['credit'] {
  const { queryKey: balancesKey } = balancesQuery(apiClient);

  /** What was asked for before would put the old number back. */
  const renewBalances = async (points?: number) => {
    await queryClient.cancelQueries({ queryKey: balancesKey });
    // Loading them anew may fail, and the old number would belie what the user is told now.
    if (points !== undefined) {
      queryClient.setQueryData(balancesKey, [{ category: 'point', balance: points }]);
    }
    void queryClient.invalidateQueries({ queryKey: balancesKey });
  };

  const creditPack = async (purchase: StorePurchase, metadata?: PurchaseMetadata) => {
    const { productId, transactionId, dataAndroid } = purchase;
    const { products } = await queryClient.ensureQueryData(packsQuery(apiClient));
    const { serverItem, customItem, iapItem } = findProduct(products, productId);
    const receiptCode = transactionId ?? '';
    const { data: credited } = await apiClient.store
      .postItem({
        itemCategory: 'point',
        itemId: serverItem.id,
        receiptType: isAndroidOrder(receiptCode) ? 'google_play_store' : 'app_store',
        receiptCode,
        receiptDetail: dataAndroid ?? '',
      })
      .catch(async (error: unknown) => {
        // Also a call that has failed may have changed them.
        await renewBalances();
        throw error;
      });
    await renewBalances(credited.updatedBalanceAmount);
    logRevenue(purchase, metadata, {
      title: iapItem.title,
      price: customItem.price,
      currency: iapItem.currency ?? '',
      num_of_points: credited.purchasedBalanceAmount,
      num_of_remain_points: credited.updatedBalanceAmount,
    });
    return 'credited' as const;
  };

  const fetchSubscription = () =>
    queryClient.fetchQuery(subscriptionQuery(apiClient)).catch(() => undefined);

  const startPlan = async (purchase: StorePurchase, metadata?: PurchaseMetadata) => {
    const { productId, purchaseToken } = purchase;
    const { products } = await queryClient.ensureQueryData(plansQuery(apiClient));
    const { serverItem, customItem, iapItem } = findProduct(products, productId);
    const transactionToken = purchaseToken ?? '';
    const { data: registered } = await apiClient.store.postStoreSubscription({
      planId: serverItem.id,
      transactionToken,
    });
    // An answer that was asked for before knows nothing of the plan yet.
    await queryClient.cancelQueries({ queryKey: subscriptionQuery(apiClient).queryKey });
    const status = await fetchSubscription();
    if (registered.status === 'active' && !status?.hasActiveSubscription) {
      reportBugsnag(new Error('구독 상태 불일치: 서버 검증 active이나 조회 결과 inactive'), {
        values: {
          context:
            'POST /subscription은 active를 반환했으나 GET /subscription에서 hasActiveSubscription: false',
          planId: serverItem.id,
          serverResponse: JSON.stringify(registered),
          refetchResult: describeStatus(status),
        },
      });
    }
    const { price, currency } = customItem;
    logRevenue(purchase, metadata, { title: iapItem.title, price, currency });
    return 'credited' as const;
  };

  /** The server names the purchase that its running plan was started with. */
  const isRunning = async ({ purchaseToken }: StorePurchase) => {
    const status = await fetchSubscription();
    return (
      !!purchaseToken &&
      status?.hasActiveSubscription === true &&
      status.subscription?.transactionToken === purchaseToken
    );
  };

  return async (purchase, metadata) => {
    const type = getPurchaseType(purchase.productId);
    // One that nobody buys just now may be what the user's plan was started with.
    if (type === 'subscription' && !metadata && (await isRunning(purchase))) return 'known';
    const event = {
      type,
      source: metadata?.source,
      context: metadata?.context,
      ...extractPurchaseForLogging(purchase),
    };
    userEvent.log('verification_purchase', event);
    try {
      return await (type === 'consumable' ? creditPack : startPlan)(purchase, metadata);
    } catch (error) {
      const settled =
        type === 'consumable'
          ? readSettled(error)
          : (await isRunning(purchase)) && ('known' as const);
      if (settled === 'known') return settled;
      if (isUnanswered(error)) throw error;
      userEvent.log('fail_purchase', { ...event, ...extractErrorForLogging(error) });
      if (settled) return settled;
      if (type === 'subscription') {
        reportBugsnag(error, {
          values: { context: '💳 processSubscriptionPurchaseMutation 구매 처리 에러' },
        });
      }
      throw error;
    }
  };
}

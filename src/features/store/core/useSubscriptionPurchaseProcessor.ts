import { useMutation } from '@tanstack/react-query';

import { userEvent } from '@/core/analytics';
import { failureWords, useDataSource } from '@/core/api';
import type { SubscriptionStatus } from '@/core/api/records/store';
import { reportBugsnag } from '@/core/crash';
import { billing } from '@/platform/billing';

import {
  extractErrorForLogging,
  extractHttpErrorInfo,
  extractMetadataForLogging,
  extractPurchaseForLogging,
} from './purchaseLogging';
import type {
  PendingPurchaseRequest,
  StorePurchase,
  SubscriptionProduct,
  SubscriptionPurchaseRequest,
} from './types';
import { processOnce } from './useIdempotencyManager';
import type { IdempotencyManager } from './useIdempotencyManager';
import type { SubscriptionStatusRecord } from './useSubscriptionStatus';

type Options = {
  subscriptionProducts: readonly SubscriptionProduct[];
  subscriptionStatus: Pick<SubscriptionStatusRecord, 'refetchSubscriptionStatus'>;
  idempotencyManager: IdempotencyManager;
  setIsProcessing: (isProcessing: boolean) => void;
  cleanupPendingSubscriptionPurchaseRequest: () => void;
};

export type SubscriptionProcessing = {
  purchase: StorePurchase;
  pendingPurchaseRequest?: PendingPurchaseRequest<SubscriptionPurchaseRequest>;
};

/** The status as text, without the token that stands for the subscription at the store. */
const describeStatus = (status?: SubscriptionStatus) =>
  JSON.stringify(status, (key, value: unknown) => (key === 'transactionToken' ? undefined : value));

/** Has the server start a plan, and only then tells the store that the purchase has arrived. */
export function useSubscriptionPurchaseProcessor({
  subscriptionProducts,
  subscriptionStatus,
  idempotencyManager,
  setIsProcessing,
  cleanupPendingSubscriptionPurchaseRequest,
}: Options) {
  const { apiClient } = useDataSource();

  const register = async ({
    purchase,
    pendingPurchaseRequest: request,
  }: SubscriptionProcessing) => {
    const { productId, transactionId, purchaseToken, dataAndroid, signatureAndroid } = purchase;
    const product = subscriptionProducts.find(({ iapItem }) => iapItem.id === productId);
    if (!product) throw new Error('product_not_found');
    const metadata = extractMetadataForLogging(request);
    userEvent.log('verification_purchase', {
      type: 'subscription',
      ...metadata,
      ...extractPurchaseForLogging(purchase),
    });
    const planId = product.serverItem.id;
    const { data: registered } = await apiClient.store.postStoreSubscription({
      planId,
      transactionToken: purchaseToken ?? '',
    });
    await billing.finishTransaction(purchase, { isConsumable: false });
    const status = await subscriptionStatus.refetchSubscriptionStatus();
    if (registered.status === 'active' && !status?.hasActiveSubscription) {
      reportBugsnag(new Error('구독 상태 불일치: 서버 검증 active이나 조회 결과 inactive'), {
        values: {
          context:
            'POST /subscription은 active를 반환했으나 GET /subscription에서 hasActiveSubscription: false',
          planId,
          serverResponse: JSON.stringify(registered),
          refetchResult: describeStatus(status),
        },
      });
    }
    const { price, currency } = product.customItem;
    userEvent.logPurchase(
      transactionId ?? '',
      productId,
      price,
      currency,
      dataAndroid ?? '',
      {
        $quantity: 1,
        product_id: productId,
        product_name: product.iapItem.title,
        ...metadata,
      },
      signatureAndroid ?? '',
    );
    request?.onSuccess?.(purchase);
  };

  const reportFailure = (
    error: unknown,
    { purchase, pendingPurchaseRequest: request }: SubscriptionProcessing,
  ) => {
    reportBugsnag(error, {
      values: { context: '💳 processSubscriptionPurchaseMutation 구매 처리 에러' },
    });
    if (!extractHttpErrorInfo(error).error) return;
    userEvent.log('fail_purchase', {
      type: 'subscription',
      ...extractMetadataForLogging(request),
      ...extractPurchaseForLogging(purchase),
      ...extractErrorForLogging(error),
    });
  };

  const { mutateAsync } = useMutation({
    meta: failureWords.byCaller,
    mutationFn: (processing: SubscriptionProcessing) =>
      processOnce(
        idempotencyManager,
        processing.purchase,
        () =>
          register(processing).catch((error: unknown) => {
            reportFailure(error, processing);
            processing.pendingPurchaseRequest?.onError?.(error);
            throw error;
          }),
        () => {
          setIsProcessing(false);
          cleanupPendingSubscriptionPurchaseRequest();
        },
      ),
  });
  return { processSubscriptionPurchase: mutateAsync };
}

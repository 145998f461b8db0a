import { useMutation } from '@tanstack/react-query';

import { userEvent } from '@/core/analytics';
import { failureWords, HttpStatus } from '@/core/api';
import { billing } from '@/platform/billing';

import {
  extractErrorForLogging,
  extractHttpErrorInfo,
  extractMetadataForLogging,
  extractPurchaseForLogging,
} from './purchaseLogging';
import type {
  ConsumableProduct,
  ConsumablePurchaseRequest,
  PendingPurchaseRequest,
  StorePurchase,
} from './types';
import { processOnce } from './useIdempotencyManager';
import type { IdempotencyManager } from './useIdempotencyManager';
import { useStoreBalances } from './useStoreBalances';
import { useStoreItemMutation } from './useStoreItemMutation';

type Options = {
  consumableProducts: readonly ConsumableProduct[];
  idempotencyManager: IdempotencyManager;
  setIsProcessing: (isProcessing: boolean) => void;
  cleanupPendingConsumablePurchaseRequest: () => void;
};

export type ConsumableProcessing = {
  purchase: StorePurchase;
  pendingPurchaseRequest?: PendingPurchaseRequest<ConsumablePurchaseRequest>;
};

/** Only the Android store numbers its orders like this. */
const isAndroidOrder = (transactionId: string) => transactionId.startsWith('GPA');

/** There is nothing left to credit, so the store can let go of the purchase. */
function isSettledAtServer(error: unknown): boolean {
  const { status, body } = extractHttpErrorInfo(error);
  if (status !== HttpStatus.BAD_REQUEST) return false;
  const { type, description } = body?.content ?? {};
  return (
    type === 'duplicate_error' ||
    (type === 'invalid_request_error' && description === 'purchase_is_either_pending_or_canceled')
  );
}

/** Has the server credit a point pack, and only then lets the store forget the purchase. */
export function useConsumablePurchaseProcessor({
  consumableProducts,
  idempotencyManager,
  setIsProcessing,
  cleanupPendingConsumablePurchaseRequest,
}: Options) {
  const { requestBackendPurchase } = useStoreItemMutation();
  const { refetch: refetchBalances } = useStoreBalances();

  const credit = async ({ purchase, pendingPurchaseRequest: request }: ConsumableProcessing) => {
    const { productId, transactionId, dataAndroid, signatureAndroid } = purchase;
    const product = consumableProducts.find(({ iapItem }) => iapItem.id === productId);
    if (!product) throw new Error('product_not_found');
    const metadata = extractMetadataForLogging(request);
    userEvent.log('verification_purchase', {
      type: 'consumable',
      ...metadata,
      ...extractPurchaseForLogging(purchase),
    });
    const receiptCode = transactionId ?? '';
    const receipt = dataAndroid ?? '';
    const { data: credited } = await requestBackendPurchase({
      itemCategory: 'point',
      itemId: product.serverItem.id,
      receiptType: isAndroidOrder(receiptCode) ? 'google_play_store' : 'app_store',
      receiptCode,
      receiptDetail: receipt,
    });
    await billing.finishTransaction(purchase, { isConsumable: true });
    void refetchBalances();
    userEvent.logPurchase(
      receiptCode,
      productId,
      product.customItem.price,
      product.iapItem.currency ?? '',
      receipt,
      {
        $quantity: 1,
        product_id: productId,
        product_name: product.iapItem.title,
        num_of_points: credited.purchasedBalanceAmount,
        num_of_remain_points: credited.updatedBalanceAmount,
        ...metadata,
      },
      signatureAndroid ?? '',
    );
    request?.onSuccess?.(purchase);
  };

  const settleFailure = async (
    error: unknown,
    { purchase, pendingPurchaseRequest: request }: ConsumableProcessing,
  ) => {
    userEvent.log('fail_purchase', {
      type: 'consumable',
      ...extractMetadataForLogging(request),
      ...extractPurchaseForLogging(purchase),
      ...extractErrorForLogging(error),
    });
    if (!isSettledAtServer(error)) {
      request?.onError?.(error);
      throw error;
    }
    try {
      await billing.finishTransaction(purchase, { isConsumable: true });
    } finally {
      request?.onUnanswered?.();
    }
  };

  const { mutateAsync } = useMutation({
    meta: failureWords.byCaller,
    mutationFn: (processing: ConsumableProcessing) =>
      processOnce(
        idempotencyManager,
        processing.purchase,
        () => credit(processing).catch((error: unknown) => settleFailure(error, processing)),
        () => {
          setIsProcessing(false);
          cleanupPendingConsumablePurchaseRequest();
        },
      ),
  });
  return { processConsumablePurchase: mutateAsync };
}

import { userEvent } from '@/core/analytics';
import { translate } from '@/core/i18n';
import type { TextKey } from '@/core/i18n';
import { sleep } from '@/core/sleep';
import { billing, storeErrorCodes } from '@/platform/billing';
import type { StorePurchaseRequest } from '@/platform/billing/types';
import { useTagNotification } from '@/ui/overlays';

import { extractMetadataForLogging } from '../core/purchaseLogging';
import type { PendingPurchaseRequest, PurchaseOutcome, PurchaseServices } from '../core/types';

type PendingOutcome = PendingPurchaseRequest<PurchaseOutcome>;

type Purchase = {
  type: 'consumable' | 'subscription';
  request: PurchaseOutcome;
  /** Leaves the request, with these callbacks in place of its own, for the store's answer. */
  register: (outcome: PendingOutcome) => void;
  storeRequest: StorePurchaseRequest;
  successText: TextKey;
};

const EVENT_DELAY_MS = 500;

const isCancel = (error: unknown) =>
  typeof error === 'object' &&
  error !== null &&
  'code' in error &&
  error.code === storeErrorCodes.userCancelled;

/** Asks the store for one purchase at a time, and tells the user and the caller how it ends. */
export function useStartPurchase({ getIsProcessing, setIsProcessing }: PurchaseServices) {
  const { open: openToast } = useTagNotification();

  return async ({
    type,
    request,
    register,
    storeRequest,
    successText,
  }: Purchase): Promise<void> => {
    if (getIsProcessing()) return request.onUnanswered?.();

    let hasEnded = false;
    // The store reports some failures twice: as an event, and as the end of its request.
    const end = (tellCaller: () => void) => {
      if (hasEnded) return;
      hasEnded = true;
      tellCaller();
    };
    const pending: PendingOutcome = {
      metadata: request.metadata,
      onSuccess: (purchase) => {
        openToast({ type: 'positive', message: translate(successText) });
        end(() => request.onSuccess?.(purchase));
      },
      onError: (error) => {
        if (!isCancel(error)) {
          openToast({
            type: 'warn',
            message: translate('결제가 완료되지 않았어요. 다시 시도해주세요.t'),
          });
        }
        end(() => request.onError?.(error));
      },
      onUnanswered: () => end(() => request.onUnanswered?.()),
      // A restored purchase has emptied the slot, while the user is still paying for this one.
      onDropped: () => {
        if (hasEnded) return;
        setIsProcessing(true);
        register(pending);
      },
      hasEnded: () => hasEnded,
    };

    setIsProcessing(true);
    try {
      register(pending);
      userEvent.log('request_purchase', {
        type,
        ...extractMetadataForLogging(request),
        product_id: storeRequest.request.apple.sku,
      });
      const answer = await billing.requestPurchase(storeRequest);
      if (answer === 'reported') return;
      // A cancel gives the same answer, and is told by an event at about the same time.
      await sleep(EVENT_DELAY_MS);
      if (hasEnded) return;
      setIsProcessing(false);
      pending.onSuccess?.({ productId: storeRequest.request.apple.sku });
    } catch (error) {
      if (!hasEnded) setIsProcessing(false);
      end(() => request.onError?.(error));
      throw error;
    }
  };
}

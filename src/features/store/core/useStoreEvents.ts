import { useEffect, useEffectEvent } from 'react';

import { userEvent } from '@/core/analytics';
import { billing, storeErrorCodes } from '@/platform/billing';
import type { StoreError } from '@/platform/billing/types';

import { selectPurchaseType } from './productKinds';
import { extractErrorForLogging, extractMetadataForLogging } from './purchaseLogging';
import type {
  ConsumablePurchaseRequest,
  PendingPurchaseRequest,
  PurchaseContext,
  StorePurchase,
  SubscriptionPurchaseRequest,
} from './types';
import type { ConsumableProcessing } from './useConsumablePurchaseProcessor';
import type { PurchaseSlot } from './usePendingPurchaseRequest';
import type { SubscriptionProcessing } from './useSubscriptionPurchaseProcessor';

type Gate = { waitUntilReady: () => Promise<void> };

type Options = {
  isConnected: boolean;
  consumable: {
    gate: Gate;
    slot: PurchaseSlot<PendingPurchaseRequest<ConsumablePurchaseRequest>>;
    process: (processing: ConsumableProcessing) => Promise<unknown>;
  };
  subscription: {
    gate: Gate;
    slot: PurchaseSlot<PendingPurchaseRequest<SubscriptionPurchaseRequest>>;
    process: (processing: SubscriptionProcessing) => Promise<unknown>;
  };
  setIsProcessing: (isProcessing: boolean) => void;
  restorePurchases: PurchaseContext['restorePurchases'];
};

/** The processors and the restoration have reported their failures themselves. */
const ignoreFailure = () => undefined;

/** Hears what the store says of purchases. Nobody else in the app listens to it. */
export function useStoreEvents({
  isConnected,
  consumable,
  subscription,
  setIsProcessing,
  restorePurchases,
}: Options) {
  // The request is read after the wait: one that has come meanwhile belongs to the purchase as well.
  const processPack = async (purchase: StorePurchase) => {
    const { gate, slot, process } = consumable;
    await gate.waitUntilReady();
    await process({ purchase, pendingPurchaseRequest: slot.ref.current }).catch(ignoreFailure);
  };
  const processPlan = async (purchase: StorePurchase) => {
    const { gate, slot, process } = subscription;
    await gate.waitUntilReady();
    await process({ purchase, pendingPurchaseRequest: slot.ref.current }).catch(ignoreFailure);
  };
  const handlePurchase = useEffectEvent((purchase: StorePurchase) => {
    void selectPurchaseType(purchase.productId, {
      consumable: () => processPack(purchase),
      subscription: () => processPlan(purchase),
    });
  });

  const handleError = useEffectEvent((error: StoreError) => {
    const isCancel = error.code === storeErrorCodes.userCancelled;
    const [pack, plan] = [consumable.slot.ref.current, subscription.slot.ref.current];
    // A pack that could not even be asked for stays in its slot. It must not keep a plan from its end.
    const isPack = pack !== undefined && !(plan && pack.hasEnded?.());
    const request = isPack ? pack : plan;
    if (!request) {
      if (isCancel) setIsProcessing(false);
      return;
    }
    if (!isCancel) {
      userEvent.log('fail_purchase', {
        type: isPack ? 'consumable' : 'subscription',
        ...extractMetadataForLogging(request),
        ...extractErrorForLogging(error),
      });
    }
    request.onError?.(error);
    (isPack ? consumable : subscription).slot.cleanup();
    setIsProcessing(false);
    if (isPack && error.code === storeErrorCodes.alreadyOwned) {
      restorePurchases({ isUserInitiated: false, restoreConsumable: true }).catch(ignoreFailure);
    }
  });

  useEffect(() => {
    if (!isConnected) return undefined;
    const stops = [billing.onPurchase(handlePurchase), billing.onPurchaseError(handleError)];
    return () => stops.forEach((stop) => stop());
  }, [isConnected]);
}

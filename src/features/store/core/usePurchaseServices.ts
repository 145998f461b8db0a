import { useEffect, useMemo, useState } from 'react';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useSession } from '@/core/session';
import { billing } from '@/platform/billing';

import type {
  ConsumablePurchaseRequest,
  PendingPurchaseRequest,
  PurchaseServices,
  SubscriptionPurchaseRequest,
} from './types';
import { useConsumableProductDetail } from './useConsumableProductDetail';
import { useConsumablePurchaseProcessor } from './useConsumablePurchaseProcessor';
import { useIdempotencyManager } from './useIdempotencyManager';
import { usePendingPurchaseRequest } from './usePendingPurchaseRequest';
import { useProcessingFlag } from './useProcessingFlag';
import { useProductsReadyGate } from './useProductsReadyGate';
import { usePurchaseRestoration } from './usePurchaseRestoration';
import { useStoreEvents } from './useStoreEvents';
import { useSubscriptionProductDetail } from './useSubscriptionProductDetail';
import { useSubscriptionPurchaseProcessor } from './useSubscriptionPurchaseProcessor';
import { useSubscriptionStatus } from './useSubscriptionStatus';

/** Connects once a run. Without a connection the store stays empty, and nobody is troubled with it. */
function useStoreConnection() {
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => {
    billing.connect().then(
      () => setIsConnected(true),
      () => undefined,
    );
  }, []);
  return isConnected;
}

/** Runs everything that touches the platform's store, for the whole app. */
export function usePurchaseServices(): PurchaseServices {
  const { hasSigninUserSession, isSubscriptionAvailable } = useSession();
  const isConnected = useStoreConnection();
  const { isProcessing, getIsProcessing, setIsProcessing } = useProcessingFlag();
  const canSell = hasSigninUserSession && isConnected;

  const packs = useConsumableProductDetail({ enabled: canSell });
  const status = useSubscriptionStatus({ enabled: isSubscriptionAvailable });
  const plans = useSubscriptionProductDetail({
    enabled: canSell && isSubscriptionAvailable && packs.isFetchedAfterMount,
    subscriptionInfo: status.subscriptionInfo,
  });
  useAppForegroundBackground({
    enabled: isSubscriptionAvailable,
    onForeground: () => void status.refetchSubscriptionStatus(),
  });

  const idempotencyManager = useIdempotencyManager();
  const packSlot = usePendingPurchaseRequest<PendingPurchaseRequest<ConsumablePurchaseRequest>>();
  const planSlot = usePendingPurchaseRequest<PendingPurchaseRequest<SubscriptionPurchaseRequest>>();
  const { processConsumablePurchase } = useConsumablePurchaseProcessor({
    consumableProducts: packs.products,
    idempotencyManager,
    setIsProcessing,
    cleanupPendingConsumablePurchaseRequest: packSlot.cleanup,
  });
  const { processSubscriptionPurchase } = useSubscriptionPurchaseProcessor({
    subscriptionProducts: plans.products,
    subscriptionStatus: status,
    idempotencyManager,
    setIsProcessing,
    cleanupPendingSubscriptionPurchaseRequest: planSlot.cleanup,
  });
  const { restorePurchases } = usePurchaseRestoration({
    isSubscribed: status.isSubscribed,
    subscriptionInfo: status.subscriptionInfo,
    processConsumablePurchase,
    processSubscriptionPurchase,
  });

  const packGate = useProductsReadyGate(packs.isFetchedAfterMount);
  const planGate = useProductsReadyGate(plans.isFetchedAfterMount);
  useStoreEvents({
    isConnected,
    consumable: { gate: packGate, slot: packSlot, process: processConsumablePurchase },
    subscription: { gate: planGate, slot: planSlot, process: processSubscriptionPurchase },
    setIsProcessing,
    restorePurchases,
  });

  // Every screen that sells reads this record, so it changes only with what it holds.
  return useMemo(
    () => ({
      isProcessing,
      getIsProcessing,
      setIsProcessing,
      restorePurchases,
      consumable: { ...packs, registerPendingPurchaseRequest: packSlot.register },
      subscription: { ...plans, ...status, registerPendingPurchaseRequest: planSlot.register },
    }),
    [
      isProcessing,
      getIsProcessing,
      setIsProcessing,
      restorePurchases,
      packs,
      packSlot,
      plans,
      status,
      planSlot,
    ],
  );
}

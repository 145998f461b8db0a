import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState, useSyncExternalStore } from 'react';

import { useDataSource } from '@/core/api';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useSession } from '@/core/session';
import { billing } from '@/platform/billing';
import { useTagNotification, type TagNotificationOption } from '@/ui/overlays';

import { createCredit, isUnanswered } from './creditPurchase';
import { describeSaleEnd } from './describeSaleEnd';
import { createPurchaseMachine } from './purchaseMachine';
import { restorePurchases } from './restorePurchases';
import { createSales } from './sales';
import { sellWithEvents } from './sellWithEvents';
import { subscriptionQuery } from './storeQueries';
import { buildSubscriptionRequest } from './subscriptionRequest';
import type { PurchaseContext } from './types';
import { useConsumableProductDetail } from './useConsumableProductDetail';
import { useDeliveries } from './useDeliveries';
import { useSubscriptionProductDetail } from './useSubscriptionProductDetail';
import { useSubscriptionStatus } from './useSubscriptionStatus';

/** Runs everything that touches the platform's store, for the whole app. */
export function usePurchaseServices(): PurchaseContext {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { hasSigninUserSession, isSubscriptionAvailable } = useSession();
  const { open: openToast } = useTagNotification();
  const [{ machine, sales }] = useState(() => {
    const credit = createCredit({ apiClient, queryClient });
    const parts = { store: billing, credit, isUnanswered };
    const machine = createPurchaseMachine(parts);
    return { machine, sales: createSales(machine, parts) };
  });
  useDeliveries(machine, sales);
  const isProcessing = useSyncExternalStore(sales.subscribe, sales.isSelling, sales.isSelling);

  const packs = useConsumableProductDetail({ enabled: hasSigninUserSession });
  const status = useSubscriptionStatus({ enabled: isSubscriptionAvailable });
  const plans = useSubscriptionProductDetail({
    enabled: hasSigninUserSession && isSubscriptionAvailable && !packs.query.isPending,
    subscriptionInfo: status.subscriptionInfo,
  });
  useAppForegroundBackground({
    enabled: isSubscriptionAvailable,
    onForeground: () => void status.refetchSubscriptionStatus(),
  });

  // Every screen that sells reads this record, so it changes only with what it holds.
  return useMemo(() => {
    const tell = (toast?: TagNotificationOption) => toast && openToast(toast);
    return {
      isProcessing,
      buyPack: async ({ iapItem: { id } }, metadata) => {
        const end = await sellWithEvents(sales, {
          productId: id,
          metadata,
          request: {
            type: 'in-app',
            request: {
              apple: { sku: id, andDangerouslyFinishTransactionAutomatically: false },
              google: { skus: [id] },
            },
          },
        });
        tell(describeSaleEnd(end, '결제가 완료되었어요.t'));
        return end;
      },
      buyPlan: async ({ iapItem }, metadata) => {
        const end = await sellWithEvents(sales, {
          productId: iapItem.id,
          metadata,
          request: buildSubscriptionRequest({
            targetSubscription: iapItem,
            currentProductId: plans.subscribedProduct?.iapItem.id,
            currentTransactionToken: status.subscriptionInfo?.transactionToken,
          }),
        });
        tell(describeSaleEnd(end, '구독 결제가 완료되었어요.t'));
        return end;
      },
      restorePurchases: () =>
        restorePurchases({
          store: billing,
          machine,
          fetchSubscription: isSubscriptionAvailable
            ? () => queryClient.fetchQuery(subscriptionQuery(apiClient))
            : undefined,
          tell: (type, message) => openToast({ type, message }),
        }),
      consumable: packs,
      subscription: { ...plans, ...status },
    };
  }, [
    isProcessing,
    sales,
    machine,
    openToast,
    apiClient,
    queryClient,
    isSubscriptionAvailable,
    packs,
    plans,
    status,
  ]);
}

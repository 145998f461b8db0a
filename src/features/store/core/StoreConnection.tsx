import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useMemo, useState, useSyncExternalStore } from 'react';

import { useDataSource } from '@/core/api';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useSession } from '@/core/session';
import { billing } from '@/platform/billing';
import type { StorePurchaseRequest } from '@/platform/billing/types';
import { useTagNotification } from '@/ui/overlays';

import { createCredit, isUnanswered } from './creditPurchase';
import { comparePlans } from './joinProducts';
import { createPurchaseMachine } from './purchaseMachine';
import type { PurchaseContext, StoreConnectionProps } from './PurchaseProvider';
import { restorePurchases } from './restorePurchases';
import { createSales } from './sales';
import { sellAndTell } from './sellAndTell';
import { plansQuery, subscriptionQuery } from './storeQueries';
import { buildSubscriptionRequest } from './subscriptionRequest';
import { useConsumableProductDetail } from './useConsumableProductDetail';
import { useDeliveries } from './useDeliveries';
import { useSubscriptionProductDetail } from './useSubscriptionProductDetail';
import { useSubscriptionStatus } from './useSubscriptionStatus';

/** Runs the store beside the app's screens, and hands them what it offers. */
export function StoreConnection({ onChange }: StoreConnectionProps) {
  const store = useConnectedStore();
  const handOver = useEffectEvent(() => onChange(store));
  useEffect(() => handOver(), [store]);
  return null;
}

function useConnectedStore(): PurchaseContext {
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
  return useMemo(
    () => ({
      isProcessing,
      buyPack: ({ iapItem: { id } }, metadata) => {
        const request: StorePurchaseRequest = {
          type: 'in-app',
          request: {
            apple: { sku: id, andDangerouslyFinishTransactionAutomatically: false },
            google: { skus: [id] },
          },
        };
        const order = { productId: id, metadata, prepareRequest: async () => request };
        return sellAndTell(sales, order, { openToast, boughtText: '결제가 완료되었어요.t' });
      },
      buyPlan: ({ iapItem }, metadata) => {
        const prepareRequest = async () => {
          // A running plan that the app didn't know of would go on, and be paid for, beside the new one.
          await status.refetchSubscriptionStatus();
          const known = queryClient.getQueryData(subscriptionQuery(apiClient).queryKey);
          if (!known) throw new Error('The server can not say which plan runs');
          const { subscription } = known;
          // The sale may have begun before the plans were there.
          const { products } = await queryClient.ensureQueryData(plansQuery(apiClient));
          const { subscribedProduct } = comparePlans(products, subscription?.planId);
          return buildSubscriptionRequest({
            targetSubscription: iapItem,
            currentProductId: subscribedProduct?.iapItem.id,
            currentTransactionToken: subscription?.transactionToken,
          });
        };
        const order = { productId: iapItem.id, metadata, prepareRequest };
        return sellAndTell(sales, order, { openToast, boughtText: '구독 결제가 완료되었어요.t' });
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
    }),
    [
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
    ],
  );
}

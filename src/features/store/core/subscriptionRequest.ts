import type { StorePurchaseRequest, SubscriptionReplacementMode } from '@/platform/billing/types';

import { SUBSCRIPTION_PLAN_PRIORITY } from './productKinds';
import type { StoreSubscription } from './types';

const isAndroidSubscription = (subscription?: StoreSubscription) =>
  subscription?.platform === 'android';

/** A lower plan waits until the running period ends; a higher one starts at once, for the difference. */
function getSubscriptionReplacementMode({
  nextSku,
  currentSku,
}: {
  nextSku: string;
  currentSku?: string;
}): SubscriptionReplacementMode | undefined {
  const next = SUBSCRIPTION_PLAN_PRIORITY[nextSku];
  const current = currentSku === undefined ? undefined : SUBSCRIPTION_PLAN_PRIORITY[currentSku];
  if (next === undefined || current === undefined || next === current) return undefined;
  return next > current ? 'deferred' : 'charge-prorated-price';
}

function subscriptionsToOffers(subscription?: StoreSubscription) {
  if (!subscription || !isAndroidSubscription(subscription)) return [];
  return (subscription.subscriptionOffers ?? []).flatMap(({ offerTokenAndroid: offerToken }) =>
    offerToken ? [{ sku: subscription.id, offerToken }] : [],
  );
}

type SubscriptionChange = {
  targetSubscription: StoreSubscription;
  /** Store id of the running plan, and the purchase token that the server holds for it. */
  currentProductId?: string;
  currentTransactionToken?: string;
};

/** Asks the store for a plan, and tells it which running one the plan takes the place of. */
export function buildSubscriptionRequest({
  targetSubscription,
  currentProductId,
  currentTransactionToken,
}: SubscriptionChange): StorePurchaseRequest {
  const { id } = targetSubscription;
  const replacementMode = getSubscriptionReplacementMode({
    nextSku: id,
    currentSku: currentProductId,
  });
  return {
    type: 'subs',
    request: {
      // The App Store itself knows the running plan: both are in one group of subscriptions.
      apple: { sku: id, andDangerouslyFinishTransactionAutomatically: false },
      google: {
        skus: [id],
        subscriptionOffers: subscriptionsToOffers(targetSubscription),
        ...(replacementMode &&
          currentProductId && {
            purchaseToken: currentTransactionToken,
            subscriptionProductReplacementParams: {
              oldProductId: currentProductId,
              replacementMode,
            },
          }),
      },
    },
  };
}

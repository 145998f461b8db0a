import type {
  StoreBanner,
  StorePromotion,
  SubscriptionInfo,
  SubscriptionStatus,
} from '@/core/api/records/store';
import type {
  ConsumableProduct,
  SubscriptionBenefit,
  SubscriptionProduct,
} from '@/core/store/products';
import type { StoreProduct, StorePurchase, StoreSubscription } from '@/platform/billing/types';

export type {
  ConsumableProduct,
  StoreProduct,
  StorePurchase,
  StoreSubscription,
  SubscriptionBenefit,
  SubscriptionInfo,
  SubscriptionProduct,
  SubscriptionStatus,
};

/** Why the subscription sheet opens, which decides what it shows. */
export type SubscriptionSheetType =
  | 'default_best_product'
  | 'default_products'
  | 'upgrade'
  | 'downgrade'
  | 'open_chat'
  | 'send_like'
  | 'unlock_profile';

/** Where a purchase started. */
type PurchaseSource = 'dialog' | 'store' | 'subscription_dialog' | 'subscription_store';

/** Every event about a purchase carries both. `context` is the paid action or the screen that led to it. */
export type PurchaseMetadata = { source: PurchaseSource; context?: string };

export type ConsumableCatalogue = {
  products: ConsumableProduct[];
  banner?: StoreBanner | null;
  promotion?: StorePromotion | null;
};

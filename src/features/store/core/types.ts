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
import type { DataQuery } from '@/ui/components/queryState';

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

/** How a sale ended. */
export type SaleEnd =
  | { result: 'bought'; purchase: StorePurchase }
  /**
   * "refused": the server has not taken what was paid for; the next sale of the same product goes on with it.
   * "otherBuyer": the store holds this product for another user of the app.
   */
  | { result: 'cancelled' | 'failed' | 'refused' | 'otherBuyer'; error: unknown }
  /**
   * Another sale is running; the payment was called off; or it has yet to be made, and what is bought arrives
   * with it.
   */
  | { result: 'busy' | 'void' | 'pending' };

export type ConsumableCatalogue = {
  products: ConsumableProduct[];
  banner?: StoreBanner | null;
  promotion?: StorePromotion | null;
};

export type PurchaseContext = {
  /** A purchase is between its request and its end. */
  isProcessing: boolean;
  /** Both buy without a sheet, and have told the user how it ended. */
  buyPack: (product: ConsumableProduct, metadata: PurchaseMetadata) => Promise<SaleEnd>;
  buyPlan: (product: SubscriptionProduct, metadata: PurchaseMetadata) => Promise<SaleEnd>;
  /** Brings what was paid for and has not arrived, and tells the user what became of it. */
  restorePurchases: () => Promise<void>;
  consumable: ConsumableCatalogue & {
    query: DataQuery<ConsumableCatalogue>;
    /** Those that the purchase sheet offers. */
    bottomSheetProducts: ConsumableProduct[];
  };
  subscription: {
    /** Highest plan first. */
    products: SubscriptionProduct[];
    subscribedProduct?: SubscriptionProduct;
    upgradeableProducts: SubscriptionProduct[];
    downgradableProducts: SubscriptionProduct[];
    isSubscribed: boolean;
    subscriptionInfo?: SubscriptionInfo | null;
    refetchSubscriptionStatus: () => Promise<void>;
    /** The plans on sale, and the user's own: what is told of plans holds once both have been loaded. */
    plansQuery: DataQuery<unknown>;
    statusQuery: DataQuery<unknown>;
  };
};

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

/** What the caller of a purchase says of it, and how it hears of the end. */
export type PurchaseOutcome = {
  metadata: PurchaseMetadata;
  /** The server has accepted the purchase. */
  onSuccess?: (purchase: StorePurchase) => void;
  onError?: (error: unknown) => void;
  /**
   * The request has ended, and neither of the others will be called: another purchase was still running,
   * or the server already knew this one. Whoever waits for an end needs it.
   */
  onUnanswered?: () => void;
};

export type ConsumablePurchaseRequest = PurchaseOutcome & { consumableProduct: ConsumableProduct };
export type SubscriptionPurchaseRequest = PurchaseOutcome & {
  subscriptionProduct: SubscriptionProduct;
};

/** What a flow leaves for the store's answer. */
export type PendingPurchaseRequest<
  Request extends PurchaseOutcome = ConsumablePurchaseRequest | SubscriptionPurchaseRequest,
> = Request & {
  /** The slot is empty again, which the end of another purchase does too. */
  onDropped?: () => void;
  /** The caller knows the end; the request only stays because the store may still tell more of it. */
  hasEnded?: () => boolean;
};

export type ConsumableCatalogue = {
  products: ConsumableProduct[];
  banner?: StoreBanner | null;
  promotion?: StorePromotion | null;
};

export type RestoreOptions = {
  /** The user asked for it and hears how it went. */
  isUserInitiated: boolean;
  restoreConsumable?: boolean;
  restoreSubscription?: boolean;
};

type PageOutcome = {
  onSuccess: (purchase: unknown) => void;
  onError: (error: unknown) => void;
};

/** How web pages buy. Every purchase ends in one of its two callbacks: a page waits for the answer. */
export type PagePurchases = {
  purchaseConsumableProduct: (
    request: PageOutcome & { consumableProduct: unknown; metadata: PurchaseMetadata },
  ) => Promise<void>;
  purchaseSubscriptionProduct: (
    request: PageOutcome & { subscriptionProduct: unknown; metadata: PurchaseMetadata },
  ) => Promise<void>;
};

export type PurchaseServices = {
  /** A purchase is between its request and its end. */
  isProcessing: boolean;
  /** The same at this very moment: a second press may come before the first has been drawn. */
  getIsProcessing: () => boolean;
  setIsProcessing: (isProcessing: boolean) => void;
  restorePurchases: (options: RestoreOptions) => Promise<void>;
  consumable: ConsumableCatalogue & {
    /** Those that the purchase sheet offers. */
    bottomSheetProducts: ConsumableProduct[];
    isFetchedAfterMount: boolean;
    refetchProductDetail: () => Promise<ConsumableCatalogue | undefined>;
    registerPendingPurchaseRequest: (
      request: PendingPurchaseRequest<ConsumablePurchaseRequest>,
    ) => void;
  };
  subscription: {
    /** Highest plan first. */
    products: SubscriptionProduct[];
    subscribedProduct?: SubscriptionProduct;
    upgradeableProducts: SubscriptionProduct[];
    downgradableProducts: SubscriptionProduct[];
    refetchProductDetail: () => Promise<{ products: SubscriptionProduct[] } | undefined>;
    isSubscribed: boolean;
    subscriptionInfo?: SubscriptionInfo | null;
    /** Whether the status has been fetched, not the plans. */
    isFetchedAfterMount: boolean;
    refetchSubscriptionStatus: () => Promise<SubscriptionStatus | undefined>;
    registerPendingPurchaseRequest: (
      request: PendingPurchaseRequest<SubscriptionPurchaseRequest>,
    ) => void;
  };
};

export type PurchaseContext = PurchaseServices & { pagePurchases: PagePurchases };

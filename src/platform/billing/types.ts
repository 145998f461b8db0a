/** A product as the platform's store sells it. Fields carry the names that the store's package gives them. */
export type StoreProduct = {
  id: string;
  platform: 'android' | 'ios';
  title: string;
  /** In the store's currency, written for the user. */
  displayPrice?: string;
  price?: number | null;
  currency?: string;
};

export type StoreSubscription = StoreProduct & {
  /** Android sells a subscription through one of its offers. */
  subscriptionOffers?: readonly { offerTokenAndroid?: string | null }[] | null;
};

export type StorePurchase = {
  productId: string;
  /** The store's order number. */
  transactionId?: string | null;
  /** Milliseconds since 1970. */
  transactionDate?: number;
  purchaseToken?: string | null;
  /** The purchase as the Android store has signed it, and the signature. */
  dataAndroid?: string | null;
  signatureAndroid?: string | null;
  /** Whose purchase it is, as `nameBuyer` writes it. Nothing for one that was made outside of the app. */
  buyer?: string;
  /** Whether the purchase has been finished as not consumable; told of those that the store lists. */
  isAcknowledged?: boolean;
  /** Somebody has yet to pay for it or to allow it, as in a convenience store or with the parents. */
  isPending?: boolean;
};

/** What the store says when it sells nothing. */
export type StoreError = { code?: string; message?: string; productId?: string | null };

/** How the Android store settles the rest of the plan that a new one takes the place of. */
export type SubscriptionReplacementMode = 'deferred' | 'charge-prorated-price';

export type StorePurchaseRequest =
  | {
      type: 'in-app';
      request: {
        apple: { sku: string; andDangerouslyFinishTransactionAutomatically: false };
        google: { skus: string[] };
      };
    }
  | {
      type: 'subs';
      request: {
        apple: { sku: string; andDangerouslyFinishTransactionAutomatically: false };
        google: {
          skus: string[];
          subscriptionOffers: { sku: string; offerToken: string }[];
          purchaseToken?: string;
          subscriptionProductReplacementParams?: {
            oldProductId: string;
            replacementMode: SubscriptionReplacementMode;
          };
        };
      };
    };

/** What the store has made of a request. */
export type PurchaseAnswer =
  /**
   * It has been sold, is pending, or is held already: until an earlier purchase is finished, or while another
   * user of the app has the product, the store answers with that one.
   */
  | { purchase: StorePurchase }
  | { error: StoreError }
  /** A change of plan that waits for the end of the running period; the store says nothing more of it. */
  | { isScheduled: true };

/** The platform's store, which connects with its first use. */
export type Billing = {
  /** The mark that this account's purchases carry. Stores take no plain names. */
  nameBuyer: (account: string) => Promise<string>;
  fetchProducts: (ids: readonly string[]) => Promise<StoreProduct[]>;
  fetchSubscriptions: (ids: readonly string[]) => Promise<StoreSubscription[]>;
  requestPurchase: (request: StorePurchaseRequest, buyer: string) => Promise<PurchaseAnswer>;
  /**
   * Hears of purchases that come by themselves, and on phones also of those that a request is answered with.
   * Answers the step that ends the listening.
   */
  onPurchase: (listener: (purchase: StorePurchase) => void) => () => void;
  /**
   * Consumed, a product can be bought again; otherwise the purchase is acknowledged. Fails when the store
   * still waits for it afterwards.
   */
  finishTransaction: (purchase: StorePurchase, options: { isConsumable: boolean }) => Promise<void>;
  /** Every purchase that the store holds on this device, whichever of the app's users has made it. */
  getAvailablePurchases: () => Promise<StorePurchase[]>;
  /** The store's own page for changing or cancelling a subscription. */
  openSubscriptionPage: (subscription: {
    productId: string;
    /** Says which purchase it is where the store can't know the user. */
    purchaseToken: string;
  }) => Promise<void>;
};

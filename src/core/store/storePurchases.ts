import { createContext, useContext } from 'react';

type Outcome = {
  onSuccess: (purchase: unknown) => void;
  onError: (error: unknown) => void;
};

type Metadata = { source: 'dialog' | 'subscription_dialog'; context?: string };

/** How web pages buy. Every purchase ends in one of its two callbacks: a page waits for the answer. */
export type StorePurchases = {
  purchaseConsumableProduct: (
    request: Outcome & { consumableProduct: unknown; metadata: Metadata },
  ) => Promise<void>;
  purchaseSubscriptionProduct: (
    request: Outcome & { subscriptionProduct: unknown; metadata: Metadata },
  ) => Promise<void>;
};

const refuse = async ({ onError }: Outcome) => onError(new Error('There is no store to buy from'));

export const storeWithoutWares: StorePurchases = {
  purchaseConsumableProduct: refuse,
  purchaseSubscriptionProduct: refuse,
};

/** Whoever is connected to the platform's store provides this. Without a store every purchase fails. */
export const StorePurchasesContext = createContext<StorePurchases>(storeWithoutWares);

export const useStorePurchases = () => useContext(StorePurchasesContext);

import { createContext, useContext } from 'react';

type Outcome = {
  onSuccess: (purchase: unknown) => void;
  onError: (error: unknown) => void;
};

type Metadata = { source: string; context?: string };

export type StorePurchases = {
  purchaseConsumableProduct: (
    request: Outcome & { consumableProduct: unknown; metadata: Metadata },
  ) => Promise<void>;
  purchaseSubscriptionProduct: (
    request: Outcome & { subscriptionProduct: unknown; metadata: Metadata },
  ) => Promise<void>;
};

const refuse = async ({ onError }: Outcome) => onError(new Error('There is no store to buy from'));

/** Whoever is connected to the platform's store provides this. Without a store every purchase fails. */
export const StorePurchasesContext = createContext<StorePurchases>({
  purchaseConsumableProduct: refuse,
  purchaseSubscriptionProduct: refuse,
});

export const useStorePurchases = () => useContext(StorePurchasesContext);

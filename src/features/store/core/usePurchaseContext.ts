import { createContext, useContext } from 'react';

import { DevError } from '@/core/errors';

import type { PurchaseContext } from './types';

const nothing = () => undefined;
const nothingYet = async () => undefined;
const refuse = async ({ onError }: { onError: (error: unknown) => void }) =>
  onError(new Error('There is no store to buy from'));

/** What the app holds of the store until it has been loaded. */
export const storeWithoutConnection: PurchaseContext = {
  isProcessing: false,
  getIsProcessing: () => false,
  setIsProcessing: nothing,
  restorePurchases: () => Promise.reject(new Error('The store is not connected yet')),
  consumable: {
    products: [],
    bottomSheetProducts: [],
    isFetchedAfterMount: false,
    refetchProductDetail: nothingYet,
    registerPendingPurchaseRequest: nothing,
  },
  subscription: {
    products: [],
    upgradeableProducts: [],
    downgradableProducts: [],
    refetchProductDetail: nothingYet,
    isSubscribed: false,
    isFetchedAfterMount: false,
    refetchSubscriptionStatus: nothingYet,
    registerPendingPurchaseRequest: nothing,
  },
  pagePurchases: { purchaseConsumableProduct: refuse, purchaseSubscriptionProduct: refuse },
};

export const PurchaseReactContext = createContext<PurchaseContext | undefined>(undefined);

/** What the store sells, what the user holds, and whether a purchase is running. */
export function usePurchaseContext(): PurchaseContext {
  const context = useContext(PurchaseReactContext);
  if (!context) throw new DevError('usePurchaseContext must be used within PurchaseProvider');
  return context;
}

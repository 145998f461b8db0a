import { createContext, useContext } from 'react';

import { DevError } from '@/core/errors';

import type { PurchaseContext } from './types';

const nothingYet = async () => undefined;
const error = new Error('The store is not connected yet');
const sellNothing = async () => ({ result: 'failed' as const, error });

const loading = {
  data: undefined,
  isPending: true,
  isLoadingError: false,
  error: null,
  refetch: nothingYet,
};

/** What the app holds of the store until it has been loaded. */
export const storeWithoutConnection: PurchaseContext = {
  isProcessing: false,
  buyPack: sellNothing,
  buyPlan: sellNothing,
  restorePurchases: () => Promise.reject(error),
  consumable: {
    query: loading,
    products: [],
    bottomSheetProducts: [],
  },
  subscription: {
    products: [],
    upgradeableProducts: [],
    downgradableProducts: [],
    isSubscribed: false,
    refetchSubscriptionStatus: nothingYet,
    plansQuery: loading,
    statusQuery: loading,
  },
};

export const PurchaseReactContext = createContext<PurchaseContext | undefined>(undefined);

/** What the store sells, what the user holds, and whether a purchase is running. */
export function usePurchaseContext(): PurchaseContext {
  const context = useContext(PurchaseReactContext);
  if (!context) throw new DevError('usePurchaseContext must be used within PurchaseProvider');
  return context;
}

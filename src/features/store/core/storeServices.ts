import { storeWithoutWares, type StorePurchases } from '@/core/store/storePurchases';

import type { PurchaseContext } from './types';

export type StoreServices = {
  context: PurchaseContext;
  /** The way in which web pages buy. */
  pagePurchases: StorePurchases;
};

export type StoreConnectionProps = { onChange: (services: StoreServices) => void };

const nothing = () => undefined;
const nothingYet = async () => undefined;

/** What the app holds of the store until it has been loaded. */
export const storeWithoutConnection: StoreServices = {
  context: {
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
  },
  pagePurchases: storeWithoutWares,
};

import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react';

import { DevError } from '@/core/errors';
import { createLatePart } from '@/core/latePart';
import { useSession } from '@/core/session';
import type { DataQuery } from '@/ui/components/queryState';

import type { SaleEnd } from './sales';
import type {
  ConsumableCatalogue,
  ConsumableProduct,
  PurchaseMetadata,
  SubscriptionInfo,
  SubscriptionProduct,
} from './types';

/** What the store sells, what the user holds, and whether a purchase is running. */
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
    /** Gives whether a plan runs now. */
    refetchSubscriptionStatus: () => Promise<boolean>;
    /** The plans on sale, and the user's own: what is told of plans holds once both have been loaded. */
    plansQuery: DataQuery<unknown>;
    statusQuery: DataQuery<unknown>;
  };
};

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

/** What the app holds of the store until `StoreConnection` has come. */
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
    refetchSubscriptionStatus: async () => false,
    plansQuery: loading,
    statusQuery: loading,
  },
};

export const PurchaseReactContext = createContext<PurchaseContext | undefined>(undefined);

export function usePurchaseContext(): PurchaseContext {
  const context = useContext(PurchaseReactContext);
  if (!context) throw new DevError('usePurchaseContext must be used within PurchaseProvider');
  return context;
}

export type StoreConnectionProps = { onChange: (context: PurchaseContext) => void };

export const lateStoreConnection = createLatePart<ComponentType<StoreConnectionProps>>('store');

/** The store has no screen on which the user could ask for its code again. */
const RETRY_DELAY_MS = 5000;

/** Gives the whole app the store. What is inside shows at once: a store without wares is a store too. */
export function PurchaseProvider({ children }: PropsWithChildren) {
  const { hasSigninUserSession } = useSession();
  const connection = lateStoreConnection.usePart(hasSigninUserSession);
  const loadAgain = useEffectEvent(connection.retry);
  useEffect(() => {
    if (!connection.error) return undefined;
    const timer = setTimeout(() => loadAgain(), RETRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [connection.error]);
  const [context, setContext] = useState(storeWithoutConnection);

  return (
    <PurchaseReactContext value={context}>
      {children}
      {connection.part && <connection.part onChange={setContext} />}
    </PurchaseReactContext>
  );
}

import { createContext, useContext } from 'react';

import { DevError } from '@/core/errors';

import type { PurchaseContext } from './types';

export const PurchaseReactContext = createContext<PurchaseContext | undefined>(undefined);

/** What the store sells, what the user holds, and whether a purchase is running. */
export function usePurchaseContext(): PurchaseContext {
  const context = useContext(PurchaseReactContext);
  if (!context) throw new DevError('usePurchaseContext must be used within PurchaseProvider');
  return context;
}

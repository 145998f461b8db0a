import { useEffect, useEffectEvent } from 'react';

import type { StoreConnectionProps } from '../core/storeServices';
import { usePurchaseServices } from '../core/usePurchaseServices';
import { usePagePurchases } from './usePagePurchases';

/** Runs the store beside the app's screens, and hands them what it offers. */
export function StoreConnection({ onChange }: StoreConnectionProps) {
  const context = usePurchaseServices();
  const pagePurchases = usePagePurchases(context);
  const handOver = useEffectEvent(() => onChange({ context, pagePurchases }));
  useEffect(() => handOver(), [context]);
  return null;
}

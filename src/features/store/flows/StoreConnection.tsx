import { useEffect, useEffectEvent } from 'react';

import type { StoreConnectionProps } from '../core/PurchaseProvider';
import { usePurchaseServices } from '../core/usePurchaseServices';
import { usePagePurchases } from './usePagePurchases';

/** Runs the store beside the app's screens, and hands them what it offers. */
export function StoreConnection({ onChange }: StoreConnectionProps) {
  const services = usePurchaseServices();
  const pagePurchases = usePagePurchases(services);
  const handOver = useEffectEvent(() => onChange({ ...services, pagePurchases }));
  useEffect(() => handOver(), [services]);
  return null;
}

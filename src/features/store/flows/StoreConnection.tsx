import { useEffect, useEffectEvent } from 'react';

import type { StoreConnectionProps } from '../core/PurchaseProvider';
import { usePurchaseServices } from '../core/usePurchaseServices';

/** Runs the store beside the app's screens, and hands them what it offers. */
export function StoreConnection({ onChange }: StoreConnectionProps) {
  const services = usePurchaseServices();
  const handOver = useEffectEvent(() => onChange(services));
  useEffect(() => handOver(), [services]);
  return null;
}

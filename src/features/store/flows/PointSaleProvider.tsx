import type { PropsWithChildren } from 'react';

import { PointSaleContext } from '@/people/points/pointSale';

import { useConsumablePurchase } from './useConsumablePurchase';

/** Lets what stands below the store sell points. */
export function PointSaleProvider({ children }: PropsWithChildren) {
  const { purchaseConsumableWithBottomSheet } = useConsumablePurchase();
  return <PointSaleContext value={purchaseConsumableWithBottomSheet}>{children}</PointSaleContext>;
}

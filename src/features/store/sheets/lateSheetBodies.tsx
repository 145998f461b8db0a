import { createLatePart } from '@/core/latePart';

import type { PurchaseSheetBodyProps } from './PurchaseSheetBody';
import type { SubscriptionSheetBodyProps } from './SubscriptionSheetBody';

/** What the store's sheets draw, apart from the openers that the app's start needs. */
export const lateSheetBodies = createLatePart<typeof import('./sheetBodies')>("store's sheets");

export function PurchaseSheetBody(props: PurchaseSheetBodyProps) {
  const { part } = lateSheetBodies.usePart();
  return part ? <part.PurchaseSheetBody {...props} /> : null;
}

export function SubscriptionSheetBody(props: SubscriptionSheetBodyProps) {
  const { part } = lateSheetBodies.usePart();
  return part ? <part.SubscriptionSheetBody {...props} /> : null;
}

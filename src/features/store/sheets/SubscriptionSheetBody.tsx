import type { ComponentProps } from 'react';

import { BottomSheet } from './BottomSheet';
import { SubscriptionPolicySection } from './cards/SubscriptionPolicySection';

export type SubscriptionSheetBodyProps = ComponentProps<typeof BottomSheet.SubscriptionProductList>;

/** The plans that a subscription sheet offers, and what a subscriber has to know. */
export const SubscriptionSheetBody = (props: SubscriptionSheetBodyProps) => (
  <>
    <BottomSheet.SubscriptionProductList {...props} />
    <SubscriptionPolicySection isBottomSheet />
  </>
);

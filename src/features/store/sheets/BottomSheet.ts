import { BottomSheet as kit } from '@/ui/sheets/BottomSheet';

import { StoreProductList } from './StoreProductList';
import { SubscriptionActionButton } from './SubscriptionActionButton';
import { SubscriptionProductList } from './SubscriptionProductList';

/** The kit's contents for a sheet's slots, and those that sell something. */
export const BottomSheet = {
  ...kit,
  StoreProductList,
  SubscriptionActionButton,
  SubscriptionProductList,
};

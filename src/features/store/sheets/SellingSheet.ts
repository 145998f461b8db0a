import { BottomSheet } from '@/ui/sheets/BottomSheet';

import { PackTiles } from './PackTiles';
import { SubscriptionActionButton } from './SubscriptionActionButton';
import { SubscriptionProductList } from './SubscriptionProductList';

/** The kit's contents for a sheet's slots, and those that sell something. */
export const SellingSheet = {
  ...BottomSheet,
  PackTiles,
  SubscriptionActionButton,
  SubscriptionProductList,
};

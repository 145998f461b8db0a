import type { ReactElement } from 'react';

import type { ConsumableProduct, SubscriptionProduct } from '@/core/store/products';

import type { BottomSheetSlotPosition } from './bottomSheetOption';
import type { OpenSheet } from './sheetController';

type PurchaseSheetRequest = {
  title?: string;
  description?: string;
  primaryButtonLabel?: string;
  primaryButtonLoading?: boolean;
  secondaryButtonLabel?: string;
  purchase?: { position: BottomSheetSlotPosition };
  profile?: { imageUrl?: string; nickname: string; position: BottomSheetSlotPosition };
  customHeaderComponent?: ReactElement;
  subscriptionType?: 'send_like' | 'unlock_profile';
  context?: string;
  /** `value` is the chosen product, or null. */
  onPressPrimary?: (choice: { value: ConsumableProduct | null }) => void;
  onPressSubscription?: () => void;
  onClose?: () => void;
};

type SubscriptionSheetRequest = {
  type: string;
  primaryButtonLoading?: boolean;
  onPressPrimary?: (choice: { product: SubscriptionProduct | null }) => void;
  onClose?: () => void;
};

/** The sheets that sell something. The store draws them and hands them to the sheets' provider. */
export type StoreSheets = {
  openPurchaseBottomSheet: OpenSheet<PurchaseSheetRequest>;
  openSubscriptionBottomSheet: OpenSheet<SubscriptionSheetRequest>;
};

import { lateRequestCheck } from '@/core/bridge/lateRequestCheck';
import { lateStoreConnection } from '@/features/store/core/PurchaseProvider';
import { lateSheetBodies } from '@/features/store/sheets/lateSheetBodies';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';

import { lateScreens } from '../screens/laterScreen';
import * as parts from './lateParts';

/** Phones have everything at hand from the start. */
export function supplyLateParts() {
  lateRequestCheck.supply(parts.checkRequestData);
  lateBanner.supply(parts.InternalNotificationBanner);
  lateSheetParts.supply(parts.sheetParts);
  lateStoreConnection.supply(parts.StoreConnection);
  lateSheetBodies.supply(parts.storeSheetBodies);
  lateScreens.supply(parts.screens);
}

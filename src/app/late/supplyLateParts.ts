import { lateRequestCheck } from '@/core/bridge/lateRequestCheck';
import { lateStoreConnection } from '@/features/store/core/PurchaseProvider';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';

import { latePageSheets } from '../bridge/latePageSheets';
import { lateLabFab } from '../navigation/LateLabFab';
import { lateScreens } from '../screens/laterScreen';
import * as parts from './lateParts';

/** Phones have everything at hand from the start. */
export function supplyLateParts() {
  lateRequestCheck.supply(parts.checkRequestData);
  lateBanner.supply(parts.InternalNotificationBanner);
  lateSheetParts.supply(parts.sheetParts);
  lateStoreConnection.supply(parts.StoreConnection);
  latePageSheets.supply(parts.pageSheets);
  lateLabFab.supply(parts.LabFab);
  lateScreens.supply(parts.screens);
}

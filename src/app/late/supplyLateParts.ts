import { lateRequestCheck } from '@/core/bridge/lateRequestCheck';
import { lateStoreConnection } from '@/features/store/core/PurchaseProvider';
import { lateSafetySheets } from '@/people/safety/lateSafetySheets';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';
import { lateTypedSheets } from '@/ui/sheets/lateTypedSheets';

import { lateLabFab } from '../navigation/LateLabFab';
import { lateScreens } from '../screens/laterScreen';
import * as parts from './lateParts';

/** Phones have everything at hand from the start. */
export function supplyLateParts() {
  lateRequestCheck.supply(parts.checkRequestData);
  lateBanner.supply(parts.InternalNotificationBanner);
  lateSheetParts.supply(parts.sheetParts);
  lateTypedSheets.supply(parts.AppSheets);
  lateStoreConnection.supply(parts.StoreConnection);
  lateSafetySheets.supply(parts.safetySheets);
  lateLabFab.supply(parts.LabFab);
  lateScreens.supply(parts.screens);
}

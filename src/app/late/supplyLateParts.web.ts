import { lateRequestCheck } from '@/core/bridge/lateRequestCheck';
import { lateStoreConnection } from '@/features/store/core/PurchaseProvider';
import { lateSafetySheets } from '@/people/safety/lateSafetySheets';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';
import { lateTypedSheets } from '@/ui/sheets/lateTypedSheets';

import { lateLabFab } from '../navigation/LateLabFab';
import { lateScreens } from '../screens/laterScreen';

/** Late enough to leave the network to the first screen. */
const PRELOAD_DELAY_MS = 2000;

const load = () => import('./lateParts');

export function supplyLateParts() {
  lateRequestCheck.supplyLater(async () => (await load()).checkRequestData);
  lateBanner.supplyLater(async () => (await load()).InternalNotificationBanner);
  lateSheetParts.supplyLater(async () => (await load()).sheetParts);
  lateTypedSheets.supplyLater(async () => (await load()).AppSheets);
  lateStoreConnection.supplyLater(async () => (await load()).StoreConnection);
  lateSafetySheets.supplyLater(async () => (await load()).safetySheets);
  lateLabFab.supplyLater(async () => (await load()).LabFab);
  lateScreens.supplyLater(async () => (await load()).screens);
  // Whoever needs a part before it is there asks again, and tells when that fails too.
  setTimeout(() => void load().catch(() => undefined), PRELOAD_DELAY_MS);
}

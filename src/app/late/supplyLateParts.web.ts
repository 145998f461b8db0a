import { lateRequestCheck } from '@/core/bridge/lateRequestCheck';
import { lateStoreConnection } from '@/features/store/core/PurchaseProvider';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';

import { latePageSheets } from '../bridge/latePageSheets';
import { lateLabFab } from '../navigation/LateLabFab';
import { lateScreens } from '../screens/laterScreen';

/** Late enough to leave the network to the first screen. */
const PRELOAD_DELAY_MS = 2000;

const load = () => import('./lateParts');

export function supplyLateParts() {
  lateRequestCheck.supplyLater(async () => (await load()).checkRequestData);
  lateBanner.supplyLater(async () => (await load()).InternalNotificationBanner);
  lateSheetParts.supplyLater(async () => (await load()).sheetParts);
  lateStoreConnection.supplyLater(async () => (await load()).StoreConnection);
  latePageSheets.supplyLater(async () => (await load()).pageSheets);
  lateLabFab.supplyLater(async () => (await load()).LabFab);
  lateScreens.supplyLater(async () => (await load()).screens);
  // Whoever needs a part before it is there asks again, and tells when that fails too.
  setTimeout(() => void load().catch(() => undefined), PRELOAD_DELAY_MS);
}

import { InternalNotificationBanner } from '@/ui/overlays/InternalNotificationBanner';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';
import * as sheetParts from '@/ui/sheets/sheetParts';

lateBanner.supply(InternalNotificationBanner);
lateSheetParts.supply(sheetParts);

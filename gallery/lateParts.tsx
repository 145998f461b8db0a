import { InternalNotificationBanner } from '@/ui/overlays/InternalNotificationBanner';
import { lateBanner } from '@/ui/overlays/lateBanner';
import { lateSheetParts } from '@/ui/sheets/lateSheetParts';
import { lateTypedSheets } from '@/ui/sheets/lateTypedSheets';
import * as sheetParts from '@/ui/sheets/sheetParts';
import type { StoreSheets } from '@/ui/sheets/storeSheets';
import { TypedSheets, type TypedSheetsProps } from '@/ui/sheets/TypedSheets';

/** The store isn't part of the kit: its sheets end before they show. */
const nothingForSale: StoreSheets = {
  openPurchaseBottomSheet: ({ onClose }) => onClose?.(),
  openSubscriptionBottomSheet: ({ onClose }) => onClose?.(),
};

const GallerySheets = ({ onChange }: Pick<TypedSheetsProps, 'onChange'>) => (
  <TypedSheets storeSheets={nothingForSale} onChange={onChange} />
);

lateBanner.supply(InternalNotificationBanner);
lateSheetParts.supply(sheetParts);
lateTypedSheets.supply(GallerySheets);

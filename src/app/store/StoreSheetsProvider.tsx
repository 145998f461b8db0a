import type { PropsWithChildren } from 'react';

import { usePurchaseBottomSheet } from '@/features/store/sheets/usePurchaseBottomSheet';
import { useSubscriptionBottomSheet } from '@/features/store/sheets/useSubscriptionBottomSheet';
import { BottomSheetProvider } from '@/ui/sheets';

/** The app's bottom sheets, with those that sell something. */
export function StoreSheetsProvider({ children }: PropsWithChildren) {
  const storeSheets = { ...usePurchaseBottomSheet(), ...useSubscriptionBottomSheet() };
  return <BottomSheetProvider storeSheets={storeSheets}>{children}</BottomSheetProvider>;
}

import { usePurchaseBottomSheet } from '@/features/store/sheets/usePurchaseBottomSheet';
import { useSubscriptionBottomSheet } from '@/features/store/sheets/useSubscriptionBottomSheet';
import { TypedSheets, type TypedSheetsProps } from '@/ui/sheets/TypedSheets';

/** Every sheet that callers open by name, those that sell something among them. */
export function AppSheets({ onChange }: Pick<TypedSheetsProps, 'onChange'>) {
  const storeSheets = { ...usePurchaseBottomSheet(), ...useSubscriptionBottomSheet() };
  return <TypedSheets storeSheets={storeSheets} onChange={onChange} />;
}

import { useBackHandler } from '@/ui/hooks/useBackHandler';

/** Comes with the sheet, so that it is asked before the screens that were there first. */
export function SheetBackButton({ onPress }: { onPress: () => void }) {
  useBackHandler(() => {
    onPress();
    return true;
  });
  return null;
}

import { NavigationContext } from 'expo-router/react-navigation';
import { createContext, useContext, useMemo } from 'react';

import { createSheetController, type BottomSheetOperations } from './sheetController';

type AppSheets = BottomSheetOperations &
  Partial<Pick<ReturnType<typeof createSheetController>, 'operationsOf' | 'removeLeftSheet'>>;

export const BottomSheetContext = createContext<AppSheets>(createSheetController());

/** For what the app itself has to say, over whichever screen. Its sheets stay when the screen changes. */
export const useAppBottomSheet = (): BottomSheetOperations => useContext(BottomSheetContext);

/** The app's bottom sheet, for the caller's screen: what that opens goes when the user is led away. */
export function useBottomSheet(): BottomSheetOperations {
  const sheets = useContext(BottomSheetContext);
  const screen = useContext(NavigationContext);
  return useMemo(
    () => (screen && sheets.operationsOf ? sheets.operationsOf(screen) : sheets),
    [screen, sheets],
  );
}

import { NavigationContext } from 'expo-router/react-navigation';
import {
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  type PropsWithChildren,
} from 'react';

import { BottomSheetContext } from '@/ui/sheets/useBottomSheet';

/**
 * What a screen is about, named by its `key`. A link can bring the next person, chat or post to the same
 * screen: whatever the last one has opened or still waits for then ends as if its screen had been left.
 */
export function ScreenSubject({ children }: PropsWithChildren) {
  const screen = useContext(NavigationContext);
  const isThere = useRef(true);

  const { removeLeftSheet } = useContext(BottomSheetContext);
  useEffect(() => () => removeLeftSheet?.(screen), [removeLeftSheet, screen]);

  useLayoutEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const navigation = useMemo(
    () => screen && { ...screen, isFocused: () => isThere.current && screen.isFocused() },
    [screen],
  );
  return <NavigationContext value={navigation}>{children}</NavigationContext>;
}

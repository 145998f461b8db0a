import { NavigationContext } from 'expo-router/react-navigation';
import { useContext } from 'react';

import { useScreenChange } from './useScreenChange';

/**
 * Tells, perhaps repeatedly, that the caller's screen is no longer in front. For windows that would
 * otherwise stay above the next one.
 */
export function useLeaving(onLeave: () => void): void {
  const screen = useContext(NavigationContext);
  useScreenChange(() => {
    if (screen && !screen.isFocused()) onLeave();
  });
}

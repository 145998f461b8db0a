import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';

/**
 * Leads on from the caller's screen. Where another one covers it by then, that waits until the user is
 * back, and never happens once the screen has gone.
 */
export function useWhenInFront() {
  const navigation = useNavigation();
  const waiting = useRef<() => void>(undefined);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (!waiting.current) return;
        // In one turn with the browser's back button, the router would take that step back a second time.
        setTimeout(() => {
          if (!navigation.isFocused()) return;
          const leadOn = waiting.current;
          waiting.current = undefined;
          leadOn?.();
        });
      }),
    [navigation],
  );

  return (leadOn: () => void): void => {
    if (navigation.isFocused()) leadOn();
    else waiting.current = leadOn;
  };
}

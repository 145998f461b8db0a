import { useNavigation } from 'expo-router';
import type { EventArg, NavigationAction } from 'expo-router/react-navigation';
import { useEffect, useState } from 'react';

const HOLD_MS = 50;

type RemovalEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** A swipe has already taken the screen away and names it as the source: nothing is left to hold. */
const isBackPress = ({ type, source }: NavigationAction) =>
  type === 'GO_BACK' || (type === 'POP' && source === undefined);

/**
 * Phones go on drawing a web view over the screens while its own slides away. So a screen that is left by
 * going back waits until its web view has been taken off the display for a moment. Tells whether it is.
 */
export function useHeldRemoval(): boolean {
  const navigation = useNavigation();
  const [isHidden, setIsHidden] = useState(false);

  useEffect(() => {
    let isHolding = false;
    const timers: ReturnType<typeof setTimeout>[] = [];
    const hold = (event: RemovalEvent) => {
      const { action } = event.data;
      if (!isBackPress(action)) return;
      event.preventDefault();
      // A second press while the first one is held would close the screen below as well.
      if (isHolding) return;
      isHolding = true;
      setIsHidden(true);
      timers.push(
        setTimeout(() => setIsHidden(false)),
        setTimeout(() => {
          isHolding = false;
          // The same action, by which the navigator knows that this screen has been asked.
          navigation.dispatch(action);
        }, HOLD_MS),
      );
    };
    const stop = navigation.addListener('beforeRemove', hold);
    return () => {
      stop();
      timers.forEach(clearTimeout);
    };
  }, [navigation]);

  return isHidden;
}

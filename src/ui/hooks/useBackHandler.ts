import { useEffect, useEffectEvent } from 'react';

import { watchBackButton } from '@/platform/back-button';

/**
 * Asks `handler` first when the back button is pressed (in a browser: Escape). True means that the press
 * has been dealt with; false leaves it to the handlers before this one, then to the system. A handler
 * keeps its place while it changes: a screen that is drawn anew must not get before the sheet over it.
 */
export function useBackHandler(handler: () => boolean): void {
  const handlePress = useEffectEvent(handler);
  useEffect(() => watchBackButton(() => handlePress()), []);
}

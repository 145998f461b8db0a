import { useEffect } from 'react';

import { watchBackButton } from '@/platform/back-button';

/**
 * Asks `handler` first when the back button is pressed (in a browser: Escape). True means that the press
 * has been dealt with; false leaves it to the handlers before this one, then to the system.
 */
export function useBackHandler(handler: () => boolean): void {
  useEffect(() => watchBackButton(handler), [handler]);
}

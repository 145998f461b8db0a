import { useContext, useEffect, useEffectEvent } from 'react';

import { watchBackButton } from '@/platform/back-button';

import { CoverContext } from './CoverContext';

/**
 * Asks `handler` first when the back button is pressed (in a browser: Escape). True means that the press
 * has been dealt with; false leaves it to the handlers before this one, then to the system. A handler
 * keeps its place while it changes. What lies behind a sheet isn't asked, also when it has come later.
 */
export function useBackHandler(handler: () => boolean): void {
  const isCovered = useContext(CoverContext);
  const handlePress = useEffectEvent(() => !isCovered() && handler());
  useEffect(() => watchBackButton(() => handlePress()), []);
}

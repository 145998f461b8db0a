import { useEffect, useEffectEvent } from 'react';

import { lateSheetParts } from './lateSheetParts';

/**
 * Everything that draws sheets, once one of them `isNeeded`. A page that can't load it goes on without
 * its sheet.
 */
export function useSheetParts(isNeeded: boolean, onMissing: () => void) {
  const { part, error, retry } = lateSheetParts.usePart(isNeeded);

  const handleFailure = useEffectEvent(() => {
    onMissing();
    retry();
  });

  useEffect(() => {
    if (error) handleFailure();
  }, [error]);

  return part;
}

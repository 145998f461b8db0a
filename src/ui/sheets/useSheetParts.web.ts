import { useEffect, useEffectEvent, useState } from 'react';

import { reportBugsnag } from '@/core/crash';

type SheetParts = typeof import('./sheetParts');

/** Late enough to leave the network to the first screen. */
const PRELOAD_DELAY_MS = 2000;

/**
 * Everything that draws sheets, loaded apart from the app's first page: ahead of time, or at once
 * when a sheet `isNeeded`. A page that can't load it goes on without its sheet.
 */
export function useSheetParts(isNeeded: boolean, onMissing: () => void): SheetParts | undefined {
  const [parts, setParts] = useState<SheetParts>();
  const isWaiting = parts === undefined;

  const handleFailure = useEffectEvent((error: unknown) => {
    reportBugsnag(error, { section: 'bottomSheet', values: { isNeeded } });
    if (isNeeded) onMissing();
  });

  useEffect(() => {
    if (!isWaiting) return undefined;
    const load = () => void import('./sheetParts').then(setParts, handleFailure);
    if (isNeeded) {
      load();
      return undefined;
    }
    const preloading = setTimeout(load, PRELOAD_DELAY_MS);
    return () => clearTimeout(preloading);
  }, [isNeeded, isWaiting]);

  return parts;
}

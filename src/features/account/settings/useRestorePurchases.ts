import { useRef } from 'react';

import { sleep } from '@/core/sleep';
import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';

/** A quick second press would restore, and say, everything twice. */
const shortestRestoreMs = 500;

/** Restores one at a time. The restore itself tells what became of it. */
export function useRestorePurchases() {
  const { restorePurchases } = usePurchaseContext();
  const isRestoring = useRef(false);

  return async () => {
    if (isRestoring.current) return;
    isRestoring.current = true;
    try {
      await Promise.all([restorePurchases(), sleep(shortestRestoreMs)]);
    } catch {
      // The next press can try again.
    } finally {
      isRestoring.current = false;
    }
  };
}

import { useEffect, useState } from 'react';

import { sleep } from '@/core/sleep';
import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';

const BEFORE_GREETING_MS = 300;

/** True once in the life of an installation, until it is ended. */
export function useFirstVisit() {
  const [isFirstVisit, setIsFirstVisit] = useState(false);
  useEffect(() => {
    async function check() {
      if (await getStoredBoolean(storeKey.communityOnboardingGuideShown)) return;
      await sleep(BEFORE_GREETING_MS);
      setIsFirstVisit(true);
      await setStoredBoolean(storeKey.communityOnboardingGuideShown, true);
    }
    // Without the device's storage the greeting comes once more.
    check().catch(() => undefined);
  }, []);
  return { isFirstVisit, endFirstVisit: () => setIsFirstVisit(false) };
}

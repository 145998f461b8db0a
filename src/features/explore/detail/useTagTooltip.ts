import { useEffect, useState } from 'react';

import { calculateDateDifferenceFromNow } from '@/core/dates/relativeTime';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';

const DELAY_MS = 300;
const PAUSE_DAYS = 7;

const key = storeKey.exploreTagDetailListHeaderTooltipShown;

/** Whoever opens tags day by day knows the hint by now, so each opening puts it off again. */
async function checkIsDue(): Promise<boolean> {
  const last = await getStoredString(key);
  await setStoredString(key, new Date().toISOString());
  return last === '' || calculateDateDifferenceFromNow(last) > PAUSE_DAYS;
}

/** The hint that a tag can be added to the own profile; it stays until it is pressed. */
export function useTagTooltip({ canBeAdded }: { canBeAdded: boolean }) {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!canBeAdded) return;
    const timer = setTimeout(() => {
      // Without the device's storage there is no hint.
      checkIsDue().then(
        (isDue) => isDue && setIsVisible(true),
        () => undefined,
      );
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [canBeAdded]);

  return { isVisible, hide: () => setIsVisible(false) };
}

import { useEffect, useRef, useState } from 'react';

import { sleep } from '@/core/sleep';
import {
  getActivityNotificationBannerDismissed,
  setActivityNotificationBannerDismissed,
} from '@/core/storage/communityFlags';

import type { BannerKind } from './bannerKind';

/** One card fades out before the other comes. */
const CHANGE_MS = 500;

/** Shows the card for `kind`, unless the user has closed a card before. */
export function useNotificationBanner(kind: BannerKind) {
  const [isShown, setIsShown] = useState(false);
  const [shownKind, setShownKind] = useState<BannerKind>('none');
  const lastKind = useRef<BannerKind>('none');

  useEffect(() => {
    let isOutdated = false;
    const evaluate = async () => {
      const wasClosed = await getActivityNotificationBannerDismissed();
      if (isOutdated || wasClosed) return;
      const previousKind = lastKind.current;
      lastKind.current = kind;
      if (kind === 'none') return setIsShown(false);
      if (previousKind !== 'none' && previousKind !== kind) {
        setIsShown(false);
        await sleep(CHANGE_MS);
        if (isOutdated) return;
      }
      setShownKind(kind);
      setIsShown(true);
    };
    void evaluate();
    return () => {
      isOutdated = true;
    };
  }, [kind]);

  return {
    isShown,
    shownKind,
    hide: () => setIsShown(false),
    /** For good. */
    close: () => {
      setIsShown(false);
      void setActivityNotificationBannerDismissed();
    },
  };
}

import { useEffect, useRef, useState } from 'react';

import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';

import { NEARBY } from '../measures';

const DELAY = NEARBY.bottomSheet.duration;

/**
 * Shows the guide once on a device: at the first touch after the first cells have loaded. Until then an
 * overlay waits for that touch.
 */
export function useNearbyOnboarding({ isLoadingHexList }: { isLoadingHexList: boolean }) {
  const phase = useRef<'pending' | 'waitingForLoad' | 'done'>('pending');
  const starting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isArmed, setIsArmed] = useState(false);
  const [showOnboardingGuide, setShowOnboardingGuide] = useState(false);

  useEffect(() => {
    const arm = async () => {
      if (await getStoredBoolean(storeKey.nearbyOnboardingGuideShown)) return;
      starting.current = setTimeout(() => setIsArmed(true), DELAY);
    };
    if (isLoadingHexList) {
      if (phase.current === 'pending') phase.current = 'waitingForLoad';
    } else if (phase.current === 'waitingForLoad') {
      phase.current = 'done';
      // Without the device's storage there is no guide, rather than one at each visit.
      arm().catch(() => undefined);
    }
  }, [isLoadingHexList]);
  useEffect(() => () => clearTimeout(starting.current), []);

  return {
    showOnboardingGuide,
    showOnboardingTouchOverlay: isArmed && !showOnboardingGuide,
    startOnboarding: () => {
      setIsArmed(false);
      starting.current = setTimeout(() => {
        setShowOnboardingGuide(true);
        setStoredBoolean(storeKey.nearbyOnboardingGuideShown, true).catch(() => undefined);
      }, DELAY);
    },
    handleCloseOnboardingGuide: () => setShowOnboardingGuide(false),
  };
}

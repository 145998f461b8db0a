import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Tells that another screen may have come to the front, whatever has led there. */
export function useScreenChange(onChange: () => void): void {
  // Tests draw parts without a router.
  const container = useNavigationContainerRef() as
    ReturnType<typeof useNavigationContainerRef> | undefined;
  const handleChange = useEffectEvent(onChange);
  useEffect(() => container?.current?.addListener('state', () => handleChange()), [container]);
}

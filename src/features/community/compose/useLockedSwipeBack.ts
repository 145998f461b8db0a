import { useNavigation } from 'expo-router';
import { useEffect } from 'react';

import { gestureOptions } from '@/ui/navigation/stackPresets';

/** As long as the screen is there, nobody swipes away what is written on it. */
export function useLockedSwipeBack() {
  const navigation = useNavigation();
  useEffect(() => {
    // The community's screens are one route of the stack in which a swipe takes them away.
    const holder = navigation.getParent();
    holder?.setOptions(gestureOptions(false));
    return () => holder?.setOptions(gestureOptions(true));
  }, [navigation]);
}

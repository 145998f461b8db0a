import { useNavigation } from 'expo-router';

import { useBackHandler } from './useBackHandler';

/**
 * Takes the platform's back button for as long as no other screen covers the calling one. A handler that
 * gives false had nothing to go back from, and leaves the press to those before it.
 */
export function useFocusedBackHandler(goBack: () => boolean | void): void {
  const navigation = useNavigation();
  useBackHandler(() => navigation.isFocused() && goBack() !== false);
}

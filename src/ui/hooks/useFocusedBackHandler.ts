import { useNavigation } from 'expo-router';

import { useBackHandler } from './useBackHandler';

/** Takes the platform's back button for as long as no other screen covers the calling one. */
export function useFocusedBackHandler(goBack: () => void): void {
  const navigation = useNavigation();
  useBackHandler(() => {
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  });
}

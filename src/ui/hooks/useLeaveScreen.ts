import { useNavigation } from 'expo-router';

import { safeRouter } from '@/core/navigation/safeRouter';

/** Goes back, unless the user has left already: a step that comes late would close the screen below too. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  /** False when the screen stays, covered by where the user has gone. */
  return (): boolean => {
    if (!navigation.isFocused()) return false;
    safeRouter.backOrHome();
    return true;
  };
}

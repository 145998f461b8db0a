import { useNavigation } from 'expo-router';

import { safeRouter } from '@/core/navigation/safeRouter';

/** Goes back, unless the user has left already: a step that comes late would close the screen below too. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) safeRouter.backOrHome();
  };
}

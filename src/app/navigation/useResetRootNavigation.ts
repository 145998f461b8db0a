import { useNavigationContainerRef } from 'expo-router';
import { CommonActions } from 'expo-router/react-navigation';

import { reportBugsnag } from '@/core/crash';
import { forgetHistory } from '@/platform/browser-history';

type Routes = { name: string }[];

/** Gives the step that replaces all screens of the main stack; it answers false when there is no stack. */
export function useResetRootNavigation() {
  const container = useNavigationContainerRef();

  return (routes: Routes = [{ name: '(active)' }]): boolean => {
    const rootState = container.current?.getRootState();
    const mainStackKey = rootState?.routes[0]?.state?.key;
    if (!mainStackKey) {
      reportBugsnag(new Error('rootStackKey not found'), {
        section: 'useResetRootNavigation',
        values: { rootState: JSON.stringify(rootState) },
      });
      return false;
    }
    forgetHistory();
    container.current?.dispatch({
      ...CommonActions.reset({ index: 0, routes }),
      target: mainStackKey,
    });
    return true;
  };
}

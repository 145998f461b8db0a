import { useNavigation } from 'expo-router';
import { CommonActions } from 'expo-router/react-navigation';
import type { NavigationProp, ParamListBase } from 'expo-router/react-navigation';
import { useEffect, useEffectEvent } from 'react';

import { signupFlowStackAtom, type SignupRoute } from './signupAtoms';
import { isSignupFlowScreen } from './signupFlowScreens';
import { usePersistedAtom } from './usePersistedAtom';

let isRestoreDone = false;

const isSameStack = (one: SignupRoute[], other: SignupRoute[]) =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * Keeps the stack of sign-up screens that the calling screen stands in, and builds it again once after
 * the app's start: whoever left in the middle of the sign-up goes on there.
 */
export function useSignupFlowStack(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { value: stored, setValue: store, isHydrated } = usePersistedAtom(signupFlowStackAtom);

  const restore = useEffectEvent(() => {
    if (isRestoreDone) return;
    isRestoreDone = true;
    if (stored.length < 2) return;
    const routes = stored.map(({ name, params }) => ({ name, params }));
    navigation.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  });

  const save = useEffectEvent((routes: readonly SignupRoute[]) => {
    const stack = routes
      .filter(({ name }) => isSignupFlowScreen(name))
      .map(({ name, params }) => ({ name, params }));
    if (!isSameStack(stack, stored)) store(stack);
  });

  useEffect(() => {
    if (!isHydrated) return undefined;
    restore();
    return navigation.addListener('state', ({ data }) => save(data.state.routes));
  }, [navigation, isHydrated]);
}

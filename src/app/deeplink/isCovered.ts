import type { NavigationState, PartialState } from 'expo-router/react-navigation';

import { pathOf } from './linkRules';

type State = NavigationState | PartialState<NavigationState>;

/** By path, whether another screen lies above. Of two routes with one name the router finds the upper. */
function listScreens(state: State, base: string, isHolderCovered: boolean): [string, boolean][] {
  return state.routes.flatMap(({ name, state: inner }, index, routes) => {
    if (routes.slice(index + 1).some((above) => above.name === name)) return [];
    const path = `${base}/${name}`;
    const isBelow = isHolderCovered || (state.type === 'stack' && index < routes.length - 1);
    return [[pathOf(path), isBelow], ...(inner ? listScreens(inner, path, isBelow) : [])];
  });
}

/** Whether the route's screen is open in the stack, with others above it. */
export function isCovered(mainStack: State | undefined, route: string): boolean {
  const screens = new Map(mainStack && listScreens(mainStack, '', false));
  return screens.get(pathOf(route)) ?? false;
}

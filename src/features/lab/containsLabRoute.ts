type NavigationState = { routes?: readonly { name: string; state?: NavigationState }[] };

const isLabRoute = (name: string) => /^lab(\/|$)/.test(name);

/** Whether a screen of the lab lies anywhere in the navigation state. */
export const containsLabRoute = (state: NavigationState | undefined): boolean =>
  state?.routes?.some((route) => isLabRoute(route.name) || containsLabRoute(route.state)) ?? false;

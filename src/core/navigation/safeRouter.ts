import { router } from 'expo-router';
import type { Href } from 'expo-router';

import { convertToScreenName } from './convertToScreenName';
import { ScreenName } from './ScreenName';

type NavigationOptions = Parameters<typeof router.push>[1];

/** A route path of `ScreenName`, or one with parameters; with or without a leading "/". */
export type RouteTarget = string | { pathname: string; params?: Record<string, unknown> };

const toHref = (target: RouteTarget) => target as Href;

const pathOf = (target: RouteTarget) =>
  convertToScreenName(typeof target === 'string' ? target : target.pathname);

/** The router can be asked before it is ready, for example by a push tap during start-up. */
function attempt<T>(operation: () => T, fallback: T): T {
  try {
    return operation();
  } catch {
    return fallback;
  }
}

/**
 * The router's own `navigate` reuses only the top screen and would open the main tabs a second time.
 */
const isBuriedMainTab = (target: RouteTarget) =>
  /^main(\/|\?|$)/.test(pathOf(target)) && router.canDismiss();

/** How the app moves between screens: no operation ever fails towards its caller. */
export const safeRouter = {
  navigate: (target: RouteTarget, options?: NavigationOptions) =>
    attempt(() => {
      if (isBuriedMainTab(target)) router.dismissTo(toHref(target), options);
      else router.navigate(toHref(target), options);
    }, undefined),
  push: (target: RouteTarget, options?: NavigationOptions) =>
    attempt(() => router.push(toHref(target), options), undefined),
  replace: (target: RouteTarget, options?: NavigationOptions) =>
    attempt(() => router.replace(toHref(target), options), undefined),
  back: () => attempt(() => router.back(), undefined),
  setParams: (params: Record<string, string | number | undefined>) =>
    attempt(() => router.setParams(params), undefined),
  canGoBack: () => attempt(() => router.canGoBack(), false),
  /** For screens that an address may have opened with nothing behind them. */
  backOrHome: () =>
    attempt(() => {
      if (router.canGoBack()) router.back();
      else router.replace(ScreenName.RootScreen);
    }, undefined),
  dismiss: (count?: number) => attempt(() => router.dismiss(count), undefined),
  dismissAll: () => attempt(() => router.dismissAll(), undefined),
  dismissTo: (target: RouteTarget, options?: NavigationOptions) =>
    attempt(() => router.dismissTo(toHref(target), options), undefined),
  canDismiss: () => attempt(() => router.canDismiss(), false),
};

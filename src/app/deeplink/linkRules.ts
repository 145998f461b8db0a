import { APP_SCHEME } from '@/core/config/appScheme';
import { isRoute } from '@/core/navigation/isRoute';
import { ScreenName } from '@/core/navigation/ScreenName';

import { namesStrangePage } from './namesStrangePage';

/** Where the user-state gate itself leads: such an address adds nothing, but would stand there twice. */
const gateRoutes: readonly string[] = [
  '',
  ScreenName.HomeTabScreen,
  ScreenName.IntroScreen,
  ScreenName.AgreementSignUpScreen,
  ScreenName.DeleteAccountPendingScreen,
  ScreenName.LivenessOnBoardingScreen,
  ScreenName.SuspensionOfUseScreen,
  ScreenName.WaitingForApproval,
];

/** As `ScreenName` writes it: without parameters, and without the groups and indexes of route files. */
export const pathOf = (route: string) =>
  route
    .replace(/[?#].*$/, '')
    .split('/')
    .filter((segment) => !/^(|index|\(.*\))$/.test(segment))
    .join('/');

/** The main tabs, and the root that leads to them. */
export const isTabRoute = (route: string): boolean => /^(main(\/|$)|$)/.test(pathOf(route));

/** The route path of a link of ours: the scheme goes where it first occurs, the rest stays. */
export const toRoutePath = (link: string) => link.replace(APP_SCHEME, '');

/** What the router can push for the link that opened the app; nothing for links that aren't ours. */
export function toInitialRoute(link: string | undefined): string | undefined {
  if (!link) return undefined;
  const isOfBrowser = link.startsWith('/');
  const route = toRoutePath(link);
  const isOurs = (isOfBrowser || link.startsWith(APP_SCHEME)) && isRoute(route);
  if (!isOurs || gateRoutes.includes(pathOf(route))) return undefined;
  // Below the app's own address, a stranger's page would pass for the app.
  return isOfBrowser && namesStrangePage(route) ? undefined : route;
}

/** Screens of signing in and up, which have no place on top of a member's home. */
export const isSignUpRoute = (route: string): boolean =>
  /^(login|signup|sign-up|mbti|mbti-test|profile\/profileImage\/upload)(\/|$)/.test(pathOf(route));

/** Short links are the attribution service's to resolve; without a configured suffix there are none. */
export function isShortLink(path: string, suffix: string | undefined): boolean {
  return Boolean(suffix) && path.includes(suffix ?? '');
}

import { APP_SCHEME } from '@/core/config/appScheme';
import { convertToScreenName } from '@/core/navigation/convertToScreenName';
import { ScreenName } from '@/core/navigation/ScreenName';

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

export const pathOf = (route: string) => convertToScreenName(route).replace(/\?.*$/, '');

/** The route path of a link of ours: the scheme goes where it first occurs, the rest stays. */
export const toRoutePath = (link: string) => link.replace(APP_SCHEME, '');

/** What the router can push for the link that opened the app; nothing for links that aren't ours. */
export function toInitialRoute(link: string | undefined): string | undefined {
  if (!link) return undefined;
  const isOurs = link.startsWith(APP_SCHEME) || link.startsWith('/');
  const route = toRoutePath(link);
  return isOurs && !gateRoutes.includes(pathOf(route)) ? route : undefined;
}

/** Screens of signing in and up, which have no place on top of a member's home. */
export const isSignUpRoute = (route: string): boolean =>
  /^(login|signup|sign-up|mbti|mbti-test|profile\/profileImage\/upload)(\/|$)/.test(pathOf(route));

/** Short links are the attribution service's to resolve; without a configured suffix there are none. */
export function isShortLink(path: string, suffix: string | undefined): boolean {
  return Boolean(suffix) && path.includes(suffix ?? '');
}

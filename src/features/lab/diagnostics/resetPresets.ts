import type { Href, ImperativeRouter } from 'expo-router';

import { wrapPayload } from '@/core/navigation/routeParams';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';

type Route = { screenName: string; params?: Record<string, unknown> };
type StackState = { routes: readonly Route[] };

export const resetPresets: readonly { label: string; value: string; state: StackState }[] = [
  {
    label: 'home -> suspension',
    value: 'home-suspension',
    state: {
      routes: [
        { screenName: ScreenName.HomeTabScreen },
        { screenName: ScreenName.SuspensionOfUseScreen },
      ],
    },
  },
  {
    label: 'home -> favor-setting -> store',
    value: 'home-favor-setting-store',
    state: {
      routes: [
        { screenName: ScreenName.HomeTabScreen },
        { screenName: ScreenName.FavorSettingScreen },
        { screenName: ScreenName.StoreScreen },
      ],
    },
  },
  {
    label: 'test',
    value: 'test',
    state: { routes: [{ screenName: ScreenName.WaitingForApproval }] },
  },
];

const shortNames: Partial<Record<string, string>> = {
  home: ScreenName.HomeTabScreen,
  explore: ScreenName.ExploreTopTabScreen,
  nearby: ScreenName.NearbyTopTabScreen,
};

const convertPathname = (screenName: string): string => shortNames[screenName] ?? screenName;

const payloadScreens: readonly string[] = [
  ScreenName.SyncPromptQnaSignUpScreen,
  ScreenName.ProfilePromptQnaSignUpScreen,
  ScreenName.TolvaneProfileCardScreen,
];

/** Some screens read their parameters from one that holds them all. */
const convertParams = ({ screenName, params }: Route) =>
  params && payloadScreens.includes(screenName) ? wrapPayload(params) : params;

type Router = Pick<ImperativeRouter, 'canDismiss' | 'dismissAll' | 'replace' | 'push'>;

/** Builds the stack anew from its lowest screen; the others follow once that one is there. */
export async function handleReset({ appRouter, state }: { appRouter: Router; state: StackState }) {
  const [first, ...others] = state.routes.map(
    (route) =>
      ({
        pathname: convertPathname(route.screenName),
        params: convertParams(route),
      }) as Href,
  );
  if (!first) return;
  if (appRouter.canDismiss()) appRouter.dismissAll();
  appRouter.replace(first);
  await sleep(200);
  for (const route of others) appRouter.push(route);
}

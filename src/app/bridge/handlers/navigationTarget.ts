import { wrapPayload } from '@/core/navigation/routeParams';
import { ScreenName } from '@/core/navigation/ScreenName';

const shortNames = new Map<string, string>([
  [ScreenName.HomeScreen, ScreenName.HomeTabScreen],
  [ScreenName.ExploreScreen, ScreenName.ExploreTopTabScreen],
  [ScreenName.NearbyScreen, ScreenName.NearbyTopTabScreen],
]);

const convertPathname = (screenName: string): string => shortNames.get(screenName) ?? screenName;

type Params = Record<string, unknown>;

/** The profile card takes one record, which may hold more than texts. */
const convertParams = (screenName: string, params?: Params): Params | undefined =>
  screenName === ScreenName.TolvaneProfileCardScreen ? wrapPayload(params) : params;

type PageScreen = { screenName: string; params?: Params };

export const toRoute = ({ screenName, params }: PageScreen) => ({
  pathname: convertPathname(screenName),
  params: convertParams(screenName, params),
});

/** Screens that stand once in the stack: whoever goes there closes what lies above. */
export const isReturnTarget = (pathname: string): boolean =>
  pathname.startsWith('main/') || pathname === ScreenName.ExploreTagDetailScreen;

import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';

import { convertParams, type ParamValue, type RouteParams } from './routeParams';

/** The same record for as long as nothing in it changes: the router makes a new one at each render. */
export function useRouteParams(): RouteParams {
  const text = JSON.stringify(useLocalSearchParams());
  return useMemo(() => JSON.parse(text) as RouteParams, [text]);
}

/**
 * The parameters of the screen's own route, with booleans and numbers as such. The caller names what
 * the screen is opened with; a link can still leave any of it out.
 */
export function useParams<Params extends object = Record<string, ParamValue>>(): Partial<Params> {
  const params = useRouteParams();
  return useMemo(() => convertParams(params) as Partial<Params>, [params]);
}

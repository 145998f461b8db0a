import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';

import { convertParams, type ParamValue, type RouteParams } from './routeParams';

/**
 * The parameters of the screen's own route, with booleans and numbers as such. The caller names what
 * the screen is opened with; a link can still leave any of it out.
 */
export function useParams<Params extends object = Record<string, ParamValue>>(): Partial<Params> {
  // The router makes a new record at each render: effects that depend on ours would run each time.
  const text = JSON.stringify(useLocalSearchParams());
  return useMemo(() => convertParams(JSON.parse(text) as RouteParams) as Partial<Params>, [text]);
}

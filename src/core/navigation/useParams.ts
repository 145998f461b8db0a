import { useLocalSearchParams } from 'expo-router';
import { useMemo } from 'react';

import { convertParams, type ParamValue, type RouteParams } from './routeParams';

/** What a navigator passes on without an address comes as it is. */
const toText = (_key: string, value: unknown) =>
  typeof value === 'number' || typeof value === 'boolean' ? String(value) : value;

/** The same record for as long as nothing in it changes: the router makes a new one at each render. */
export function useRouteParams(): RouteParams {
  const text = JSON.stringify(useLocalSearchParams(), toText);
  return useMemo(() => JSON.parse(text) as RouteParams, [text]);
}

/** The parameters of the screen's own route, with booleans and numbers as such. */
export function useParams(): Record<string, ParamValue> {
  const params = useRouteParams();
  return useMemo(() => convertParams(params), [params]);
}

type Readers = Record<string, (value: RouteParams[string]) => unknown>;

/**
 * The parameters that a screen can do without, each as its reader understands it: anybody can write a
 * link, so nothing about them is certain.
 */
export function useScreenParams<Named extends Readers>(
  readers: Named,
): { [Name in keyof Named]: ReturnType<Named[Name]> } {
  const params = useRouteParams();
  return Object.fromEntries(
    Object.entries(readers).map(([name, read]) => [name, read(params[name])]),
  ) as { [Name in keyof Named]: ReturnType<Named[Name]> };
}

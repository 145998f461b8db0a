import type { ApiClient } from '../../src/core/api';

type Operations = Record<string, (...parameters: never[]) => Promise<unknown>>;

type Groups = {
  [Name in keyof ApiClient as ApiClient[Name] extends Operations ? Name : never]: ApiClient[Name];
};

/** All operations but those that only read. */
type Written = {
  [Group in keyof Groups]: `${Group}.${Exclude<keyof Groups[Group] & string, `get${string}`>}`;
}[keyof Groups];

/** Nothing in the app leads to these yet. */
type Unreachable = 'community.unblockProfile';

/** Everything by which users change something on the server. */
export type WriteName = Exclude<Written, Unreachable> | 'nearby.getNearbyMatchCardMore';

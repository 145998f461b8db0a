import type { ApiClient } from '../../src/core/api';

type Operations = Record<string, (...parameters: never[]) => Promise<unknown>>;

type Groups = {
  [Name in keyof ApiClient as ApiClient[Name] extends Operations ? Name : never]: ApiClient[Name];
};

/** Every operation of the app that changes something on the server. */
export type WriteName =
  | {
      [Group in keyof Groups]: `${Group}.${Exclude<keyof Groups[Group] & string, `get${string}`>}`;
    }[keyof Groups]
  | 'nearby.getNearbyMatchCardMore';

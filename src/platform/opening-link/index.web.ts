import type { OpeningLink } from './types';

/*
 * In the browser the opened address is the link that opened the app. It is taken before the router reads
 * it, so that the app starts at its root and the linked screen comes on top once the user is known.
 */
const address = location.pathname + location.search;
let link = address === '/' ? undefined : address;

history.replaceState(null, '', '/');

export const openingLink: OpeningLink = {
  read: () => link,
  forget() {
    link = undefined;
    return () => undefined;
  },
  keep: () => history.replaceState(null, '', address),
};

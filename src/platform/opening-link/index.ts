import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

import type { OpeningLink } from './types';

let isWatching = false;

export const openingLink: OpeningLink = {
  // Android may have loaded the app for a push message, long before a link opens its screen.
  read: () => getLinkingURL() ?? undefined,
  forget() {
    clearInitialURL();
    // The system also remembers each later link, which the router follows.
    if (!isWatching) addEventListener('url', clearInitialURL);
    isWatching = true;
  },
  keep: () => undefined,
};

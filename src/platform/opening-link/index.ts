import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

import type { OpeningLink } from './types';

export const openingLink: OpeningLink = {
  // Android may have loaded the app for a push message, long before a link opens its screen.
  read: () => getLinkingURL() ?? undefined,
  forget() {
    clearInitialURL();
    // The system also remembers each later link, which the router follows.
    const watch = addEventListener('url', clearInitialURL);
    return () => watch.remove();
  },
  keep: () => undefined,
};

/*
 * In the browser the opened address is the link that opened the app. It is taken before the router reads
 * it, so that the app starts at its root and the linked screen comes on top once the user is known.
 */
const address = location.pathname + location.search;

history.replaceState(null, '', '/');

export const openingLink: string | undefined = address === '/' ? undefined : address;

/** Before a restart of an app that hasn't come to its link yet: the next start finds it again. */
export const keepOpeningLink = () => history.replaceState(null, '', address);

/** The address has been taken away already. */
export const forgetOpeningLink = () => undefined;

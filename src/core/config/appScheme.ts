/** Scheme of the app's own links: the scheme followed by a route path without its leading "/". */
export const APP_SCHEME = 'mirvo://';

/**
 * The router would hand an address with a scheme or a host to the system, or run it as a script. It also
 * fills brackets in from the parameters, which could spell one.
 */
export const isRoute = (path: string): boolean =>
  path !== '' && !/^([/\\]{2}|\/?[^/?#]*[:[])/.test(path.trim());

/**
 * Where a link may say that its screen leads afterwards: to another of the app's own, and not to a web
 * view, which would show the stranger's page. Plain letters, as the router reads dots and escapes its way.
 */
export const isWayOnward = (path: string): boolean =>
  isRoute(path) && /^[\w/()-]+(\?|$)/.test(path) && !/^[^?]*web-view/.test(path);

import { envConfig } from '@/core/config/envConfig';

import { isShortLink } from './linkRules';

/** Filters the links that the system hands in while the app runs; `null` lets the router ignore one. */
export function redirectSystemPath({ path }: { path: string; initial: boolean }): string | null {
  return isShortLink(path ?? '', envConfig.SINGULAR_SHORT_LINK_SUFFIX) ? null : path;
}

import { isTrustedAddress, listTrustedOrigins, resolveAddress } from '@/core/bridge/pageAddress';
import { envConfig } from '@/core/config/envConfig';
import { externalSites } from '@/core/config/externalSites';

const { WEB_URL = '', TRUSTED_WEB_ORIGINS = '' } = envConfig;

function decodeAgain(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/**
 * Whether a web view would show a page that is none of the company's. The parameter is read as the screen
 * gets it from the router: decoded twice, and repeated ones as one text.
 */
export function namesStrangePage(route: string): boolean {
  const uris = new URLSearchParams(route.replace(/^[^?]*/, '')).getAll('uri');
  if (uris.length === 0) return false;
  const knownSites = [TRUSTED_WEB_ORIGINS, ...Object.values(externalSites)].join();
  const address = resolveAddress(uris.map(decodeAgain).join(), WEB_URL);
  return !isTrustedAddress(address, listTrustedOrigins(WEB_URL, knownSites));
}

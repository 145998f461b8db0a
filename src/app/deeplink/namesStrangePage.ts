import {
  isTrustedAddress,
  isWebAddress,
  listTrustedOrigins,
  resolveAddress,
} from '@/core/bridge/pageAddress';
import { envConfig } from '@/core/config/envConfig';
import { externalSites } from '@/core/config/externalSites';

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
  const { WEB_URL = '', TRUSTED_WEB_ORIGINS = '' } = envConfig;
  const knownSites = [TRUSTED_WEB_ORIGINS, ...Object.values(externalSites)].join();
  const isStrange = (address: string) =>
    !isTrustedAddress(address, listTrustedOrigins(WEB_URL, knownSites));
  const uri = uris.map(decodeAgain).join();
  // The view for outside pages resolves nothing: to it "HTTPS://…" is an address, not a path.
  return isStrange(resolveAddress(uri, WEB_URL)) || (isWebAddress(uri) && isStrange(uri));
}

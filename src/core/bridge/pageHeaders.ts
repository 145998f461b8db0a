import type { Config } from '@/core/config/useConfig';

import { isTrustedAddress } from './pageAddress';

type Headers = Record<string, string>;

type PageRequest = {
  address: string;
  trustedOrigins: readonly string[];
  ownHeaders?: Headers;
  config: Pick<Config, 'customHeader' | 'appVersion' | 'buildEnv' | 'baseUrl'>;
  session: { accessToken: string; refreshToken: string };
};

/** What is sent when a page is loaded. Only the app's own pages learn who the user is. */
export function createPageHeaders(request: PageRequest): Headers {
  const { address, trustedOrigins, ownHeaders, config, session } = request;
  if (!isTrustedAddress(address, trustedOrigins)) return { ...ownHeaders };
  return {
    ...ownHeaders,
    ...config.customHeader,
    'access-token': session.accessToken,
    'refresh-token': session.refreshToken,
    'app-version': config.appVersion,
    'build-env': config.buildEnv,
    'base-url': config.baseUrl,
  };
}

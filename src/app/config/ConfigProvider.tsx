import type { PropsWithChildren } from 'react';

import { envConfig } from '@/core/config/envConfig';
import { ConfigContext } from '@/core/config/useConfig';
import type { Config } from '@/core/config/useConfig';
import { useCountry } from '@/core/market';
import { device } from '@/platform/device';

const {
  APP_VERSION = '',
  BASE_URL = '',
  BASE_URL_JP = '',
  BUILD_ENV = '',
  BUILD_NUMBER,
  PAYMENT_WEB_URL = '',
  WEB_URL = '',
  WEB_API_URL = WEB_URL,
} = envConfig;

/** Serves the run's configuration; the server's address follows the market. */
export function ConfigProvider({ children }: PropsWithChildren) {
  const { selectByCountry } = useCountry();
  const config: Config = {
    baseUrl: selectByCountry({ KR: BASE_URL, JP: BASE_URL_JP }),
    webUrl: WEB_URL,
    webApiUrl: WEB_API_URL,
    paymentWebUrl: PAYMENT_WEB_URL,
    buildEnv: BUILD_ENV,
    customHeader: { 'device-identification': device.installationId },
    appVersion: APP_VERSION,
    binaryVersion: device.binaryVersion ?? APP_VERSION,
    buildNumber: BUILD_NUMBER,
  };
  return <ConfigContext.Provider value={config}>{children}</ConfigContext.Provider>;
}

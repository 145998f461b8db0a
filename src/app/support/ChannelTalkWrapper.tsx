import type { PropsWithChildren } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { useDataSource } from '@/core/api';
import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { ChannelTalkGlobalProvider } from '@/core/support';

import { MessengerPanel } from './MessengerPanel';

const ZARV_CHANNEL_TALK_API_URLS = { getCxInformation: '/api/mirvo/user/v1/cx-information' };

/** Sets the support messenger up for the market. */
export function ChannelTalkWrapper({ children }: PropsWithChildren) {
  const { lang } = useCountry();
  const { apiClient } = useDataSource();
  return (
    <ChannelTalkGlobalProvider
      apiClient={apiClient}
      apiUrls={ZARV_CHANNEL_TALK_API_URLS}
      bootConfig={{
        pluginKey: envConfig.CHANNEL_TALK_PLUGIN_KEY ?? '',
        bubbleOption: { position: 'top', yMargin: initialWindowMetrics?.insets.top },
        language: lang,
      }}
    >
      {children}
      <MessengerPanel />
    </ChannelTalkGlobalProvider>
  );
}

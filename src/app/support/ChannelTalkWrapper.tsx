import type { PropsWithChildren } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { useDataSource } from '@/core/api';
import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { ChannelTalkGlobalProvider } from '@/core/support';

import { MessengerPanel } from './MessengerPanel';

/** Sets the support messenger up for the market. */
export function ChannelTalkWrapper({ children }: PropsWithChildren) {
  const { lang } = useCountry();
  const { apiClient } = useDataSource();
  return (
    <ChannelTalkGlobalProvider
      apiClient={apiClient}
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

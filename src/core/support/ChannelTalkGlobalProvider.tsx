import { createContext, useContext, useEffect } from 'react';
import type { PropsWithChildren } from 'react';

import type { HttpCalls } from '@/core/api/HttpCalls';
import { deviceLinking } from '@/platform/linking';
import { supportMessenger } from '@/platform/support-messenger';
import type { LinkHandler } from '@/platform/support-messenger/types';

import { createDefaultChannelTalkApis } from './createDefaultChannelTalkApis';
import type { ChannelTalkBootConfig, ChannelTalkGlobal } from './createMessenger';

const ChannelTalkGlobalContext = createContext<ChannelTalkGlobal | undefined>(undefined);

export function useChannelTalkGlobalContext(): ChannelTalkGlobal {
  const global = useContext(ChannelTalkGlobalContext);
  if (!global) {
    throw new Error('useChannelTalkGlobal must be used within ChannelTalkGlobalProvider');
  }
  return global;
}

/** Links of the app's own lead back into it, so the messenger makes way first. */
const openLink: LinkHandler = (url, next) => {
  void supportMessenger.hideMessenger();
  void deviceLinking.openUrl(url).then((hasOpened) => {
    if (!hasOpened) next();
  });
};

type ChannelTalkGlobalProviderProps = PropsWithChildren<{
  bootConfig: ChannelTalkBootConfig;
  apiClient: Pick<HttpCalls, 'get'>;
}>;

/** Tells everything below it how to reach the support messenger. */
export function ChannelTalkGlobalProvider({
  bootConfig,
  apiClient,
  children,
}: ChannelTalkGlobalProviderProps) {
  useEffect(() => supportMessenger.onLinkClick(openLink), []);

  const channelTalkApis = createDefaultChannelTalkApis(apiClient);
  return (
    <ChannelTalkGlobalContext value={{ bootConfig, channelTalkApis }}>
      {children}
    </ChannelTalkGlobalContext>
  );
}

import { envConfig } from '@/core/config/envConfig';

import type { ChatListMessage, InjectionContext, SendBirdChatChannel } from '../engine';
import { isHardDeleteStarted } from '../parts/remainTime';
import { injectHardDeleteNotice } from './hardDeletedHistory';
import { useChatChannelStatus } from './useChatChannelStatus';

/** Once old messages are being deleted, completes the top of the list; nothing before that. */
export function useHardDeleteInjector(channel: SendBirdChatChannel | undefined) {
  const isStarted = isHardDeleteStarted();
  const { data: status, isLoading } = useChatChannelStatus(channel?.url, {
    enabled: isStarted && envConfig.BUILD_ENV === 'prod',
  });
  const showNotice = !isLoading && status !== 'empty';
  if (!isStarted) return undefined;
  return (messages: readonly ChatListMessage[], context: InjectionContext) =>
    injectHardDeleteNotice(messages, { ...context, showNotice });
}

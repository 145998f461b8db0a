import { envConfig } from '@/core/config/envConfig';

import { isHardDeleteStarted } from '../../parts/remainTime';
import type { ChatChannel } from '../../service/ChatChannel';
import { injectHardDeleteNotice, type HistoryContext } from './hardDeletedHistory';
import type { ChatListMessage } from './listMessages';
import { useChatChannelStatus } from './useChatChannelStatus';

/** Once old messages are being deleted, completes the top of the list; nothing before that. */
export function useHardDeleteInjector(channel: ChatChannel | undefined) {
  const isStarted = isHardDeleteStarted();
  const { data: status, isLoading } = useChatChannelStatus(channel?.url, {
    enabled: isStarted && envConfig.BUILD_ENV === 'prod',
  });
  const showNotice = !isLoading && status !== 'empty';
  return (messages: readonly ChatListMessage[], context: HistoryContext) =>
    isStarted ? injectHardDeleteNotice(messages, { ...context, showNotice }) : messages;
}

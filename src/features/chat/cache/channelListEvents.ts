import type { ChatChannel } from '../service/ChatChannel';
import type { ChatClient } from '../service/ChatClient';

export const CHANNEL_EVENT_HANDLER_KEY = 'CHANNEL_EVENT_HANDLER_KEY';

/** The last message of each channel that the chat list already knows of, by the channel's url. */
const processedMessageIds = new Map<string, string>();

export function initializeProcessedMessageIds({
  channels,
  shouldClear = false,
}: {
  channels: readonly ChatChannel[];
  shouldClear?: boolean;
}): void {
  if (shouldClear) processedMessageIds.clear();
  for (const { url, lastMessage } of channels) {
    if (lastMessage) processedMessageIds.set(url, lastMessage.id);
  }
}

/** Whether the channel's last message is new; from then on it is known. */
export function noticeNewMessage({ url, lastMessage }: ChatChannel): boolean {
  if (!lastMessage || processedMessageIds.get(url) === lastMessage.id) return false;
  processedMessageIds.set(url, lastMessage.id);
  return true;
}

export const forgetMessage = (channelUrl: string) => void processedMessageIds.delete(channelUrl);

export function detachChannelListEvents(client: ChatClient): void {
  client.removeChannelEventHandler(CHANNEL_EVENT_HANDLER_KEY);
  processedMessageIds.clear();
}

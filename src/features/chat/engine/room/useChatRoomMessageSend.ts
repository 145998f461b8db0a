import { useQueryClient } from '@tanstack/react-query';

import { addMessage } from '../list/cachedPages';
import { useChatRoom } from './useChatRoom';

export function useChatRoomMessageSend(channelUrl: string) {
  const { channel } = useChatRoom();
  const cache = useQueryClient();

  /** Sends the text as it is. Never fails: `onError` hears of a message that wasn't sent. */
  const sendMessage = async (message: string, onError?: (error: Error) => void) => {
    if (!message || !channel) return;
    try {
      addMessage(cache, channelUrl, await channel.sendMessage({ message }));
    } catch (error) {
      if (error instanceof Error) onError?.(error);
    }
  };

  return { sendMessage };
}

import { useEffect, useEffectEvent } from 'react';

import { useChatUnreadCount } from '../../cache/useChatUnreadCount';
import { useChat } from '../../connection/useChat';
import type { ChatChannel } from '../../service/ChatChannel';
import { useChatRoom } from './useChatRoom';

/** Marks the room read while the user is in it: what has come before, and each message that comes. */
export function useMarkAsRead(): void {
  const { chatClient } = useChat();
  const { channel, channelUrl, isFocused } = useChatRoom();
  const { updateUnreadCount } = useChatUnreadCount();

  /** Answers whether there was anything to read. What stays unread is marked at the next opening. */
  const markAsRead = (unread: ChatChannel) => {
    if (!isFocused || unread.unreadMessageCount === 0) return false;
    unread.markAsRead().catch(() => undefined);
    return true;
  };

  const markEarlier = useEffectEvent(() => {
    if (channel && markAsRead(channel)) {
      updateUnreadCount({ context: 'markAsRead' }).catch(() => undefined);
    }
  });
  useEffect(() => markEarlier(), [channel, isFocused]);

  const markNew = useEffectEvent((changed: ChatChannel) => {
    if (changed.url === channelUrl) markAsRead(changed);
  });
  useEffect(
    () => chatClient.watchChannels({ onMessageReceived: (changed) => markNew(changed) }),
    [chatClient],
  );
}

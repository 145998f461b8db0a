import { useEffect, useEffectEvent } from 'react';

import { useChatUnreadCount } from '../../cache/useChatUnreadCount';
import { useChatRoom } from './useChatRoom';

/** Marks the room read whenever its channel has been fetched, and when the user comes back to it. */
export function useChatRoomMessageRead(): void {
  const { channel, isFocused } = useChatRoom();
  const { updateUnreadCount } = useChatUnreadCount();

  const markAsRead = useEffectEvent(() => {
    if (!isFocused || !channel || channel.unreadMessageCount === 0) return;
    // What stays unread is marked at the next opening.
    channel.markAsRead().catch(() => undefined);
    updateUnreadCount({ context: 'markAsRead' }).catch(() => undefined);
  });
  useEffect(() => markAsRead(), [channel, isFocused]);
}

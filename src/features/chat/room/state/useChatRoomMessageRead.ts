import { useEffect, useEffectEvent } from 'react';

import { useChatUnreadCount } from '../../cache/useChatUnreadCount';
import { useChatRoom } from './useChatRoom';

/** Marks the room read whenever its channel has been fetched. */
export function useChatRoomMessageRead(): void {
  const { channel } = useChatRoom();
  const { updateUnreadCount } = useChatUnreadCount();

  const markAsRead = useEffectEvent(() => {
    if (!channel || channel.unreadMessageCount === 0) return;
    // What stays unread is marked at the next opening.
    channel.markAsRead().catch(() => undefined);
    updateUnreadCount({ context: 'markAsRead' }).catch(() => undefined);
  });
  useEffect(() => markAsRead(), [channel]);
}

import { useEffect, useEffectEvent } from 'react';

import { useChat } from '../../connection/useChat';
import type { ChatMessage } from '../../service/chatMessage';
import { countTexts } from '../messages/listMessages';
import { useChatRoom } from '../state/useChatRoom';
import { useLogMessageCounts } from './useLogMessageCounts';

/** Tells analytics how much each side has written, whenever that or the room's people change. */
export function useMessageCountReport(messages: readonly ChatMessage[]): void {
  const { userId } = useChat();
  const { channel, connection, partner, chatProfile } = useChatRoom();
  const logCount = useLogMessageCounts();
  const { mine, partners } = countTexts(messages, userId, channel?.data?.likeMessage);

  const report = useEffectEvent(() => {
    if (!channel || !connection || !partner.profileId || !chatProfile) return;
    const context = { channelUrl: channel.url, chatProfile };
    if (mine > 0) void logCount('send_message', mine, context);
    if (partners > 0) void logCount('receive_message', partners, context);
  });
  useEffect(() => report(), [channel, connection, partner.profileId, chatProfile, mine, partners]);
}

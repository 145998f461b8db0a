import { useEffect, useEffectEvent } from 'react';

import type { ChatMessage } from '../client/convertChatMessage';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { useChatTracking } from './ChatTrackingProvider';
import { countTexts } from './listMessages';
import { useChatRoom } from './useChatRoom';

/** Tells the app how much each side has written, whenever that or the room's people change. */
export function useMessageCountReport(messages: readonly ChatMessage[]): void {
  const { userId } = useChatGlobalContext();
  const { channel, connection, partnerUser, chatProfile } = useChatRoom();
  const { track } = useChatTracking();
  const { mine, partners } = countTexts(messages, userId, channel?.data?.likeMessage);

  const report = useEffectEvent(() => {
    if (!channel || !connection || !partnerUser.profileId || !chatProfile) return;
    const context = { channel, connection, partnerUser, chatProfile };
    if (mine > 0) track('send_message', 'ChatRoom', { count: mine }, context);
    if (partners > 0) track('receive_message', 'ChatRoom', { count: partners }, context);
  });
  useEffect(
    () => report(),
    [channel, connection, partnerUser.profileId, chatProfile, mine, partners],
  );
}

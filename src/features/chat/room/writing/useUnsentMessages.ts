import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { useChat } from '../../connection/useChat';
import type { ChatMessage } from '../../service/chatMessage';
import { removeUnsent, sendingIdsAtom, unsentMessagesAtom } from './unsentMessages';

/** The room's unsent messages as entries of its list, newest first; they stand below all that were sent. */
export function useUnsentMessages(
  channelUrl: string,
  sent: readonly ChatMessage[],
): readonly ChatMessage[] {
  const { userId } = useChat();
  const unsent = useAtomValue(unsentMessagesAtom.value)[channelUrl] ?? [];
  const sendingIds = useAtomValue(sendingIdsAtom);

  const arrivedIds = unsent
    .map(({ requestId }) => requestId)
    .filter((id) => sent.some(({ requestId }) => requestId === id));
  const hasArrived = arrivedIds.length > 0;
  useEffect(() => {
    // Only the answer was lost.
    if (hasArrived) removeUnsent(channelUrl, arrivedIds);
  });

  return unsent
    .filter(({ requestId }) => !arrivedIds.includes(requestId))
    .map(({ requestId, text, writtenAt }): ChatMessage => ({
      id: `__unsent_${requestId}__`,
      requestId,
      type: 'body',
      state: sendingIds.includes(requestId) ? 'pending' : 'failed',
      senderUserId: userId,
      content: text,
      createdAt: Math.max(writtenAt, sent[0]?.createdAt ?? 0),
      senderType: 'user',
    }))
    .reverse();
}

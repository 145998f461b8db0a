import { getDefaultStore, useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { createPersistedAtom, createVolatileAtom } from '@/core/session';

import { useChat } from '../../connection/useChat';
import type { ChatMessage } from '../../service/chatMessage';

/** What the user has written and the chat service hasn't taken yet. */
export type UnsentMessage = {
  /** Travels with the message, so that a lost answer doesn't make two of one. */
  requestId: string;
  text: string;
  /** Milliseconds since the epoch. */
  writtenAt: number;
};

/** By the channel's url, in the order of writing. They outlive the app, and end with the session. */
const unsentMessagesAtom = createPersistedAtom<Partial<Record<string, readonly UnsentMessage[]>>>(
  'unsentChatMessages',
  {},
);

/** Those that are on their way. After a restart none is, and the user decides anew. */
const sendingIdsAtom = createVolatileAtom<readonly string[]>([]);

const store = getDefaultStore();

export const findUnsent = (channelUrl: string, requestId: string) =>
  store
    .get(unsentMessagesAtom.value)
    [channelUrl]?.find((message) => message.requestId === requestId);

export const keepUnsent = (channelUrl: string, message: UnsentMessage) =>
  store.set(unsentMessagesAtom.value, (all) => ({
    ...all,
    [channelUrl]: [...(all[channelUrl] ?? []), message],
  }));

export const removeUnsent = (channelUrl: string, requestIds: readonly string[]) =>
  store.set(unsentMessagesAtom.value, ({ [channelUrl]: own = [], ...others }) => {
    const rest = own.filter(({ requestId }) => !requestIds.includes(requestId));
    return rest.length > 0 ? { ...others, [channelUrl]: rest } : others;
  });

export const isSending = (requestId: string) => store.get(sendingIdsAtom).includes(requestId);

/** Until `sending` has ended, the message shows as being on its way; if it is still here then, as failed. */
export async function showAsSending(requestId: string, sending: () => Promise<void>) {
  store.set(sendingIdsAtom, (ids) => [...ids, requestId]);
  try {
    await sending();
  } finally {
    store.set(sendingIdsAtom, (ids) => ids.filter((id) => id !== requestId));
  }
}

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

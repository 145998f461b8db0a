import { getDefaultStore } from 'jotai';

import { createLines } from '@/core/createLines';
import { createPersistedAtom, createVolatileAtom } from '@/core/session';

/** What the user has written and the chat service hasn't taken yet. */
export type UnsentMessage = {
  /** Travels with the message, so that a lost answer doesn't make two of one. */
  requestId: string;
  text: string;
  /** Milliseconds since the epoch. */
  writtenAt: number;
};

/** By the channel's url, in the order of writing. They outlive the app, and end with the session. */
export const unsentMessagesAtom = createPersistedAtom<
  Partial<Record<string, readonly UnsentMessage[]>>
>('unsentChatMessages', {});

/** Those that are on their way. After a restart none is, and the user decides anew. */
export const sendingIdsAtom = createVolatileAtom<readonly string[]>([]);

const store = getDefaultStore();

export const findUnsent = (channelUrl: string, requestId: string) =>
  store
    .get(unsentMessagesAtom.value)
    [channelUrl]?.find((message) => message.requestId === requestId);

export const writeUnsent = (channelUrl: string, message: UnsentMessage) =>
  store.set(unsentMessagesAtom.value, (all) => ({
    ...all,
    [channelUrl]: [...(all[channelUrl] ?? []), message],
  }));

export const removeUnsent = (channelUrl: string, requestIds: readonly string[]) =>
  store.set(unsentMessagesAtom.value, ({ [channelUrl]: own = [], ...others }) => {
    const rest = own.filter(({ requestId }) => !requestIds.includes(requestId));
    return rest.length > 0 ? { ...others, [channelUrl]: rest } : others;
  });

/** The messages under way in a chat wait for one another, so that all arrive in order. */
const inOrder = createLines();

/** Takes the message away once `send` has succeeded; else it stays, and the failure reaches the caller. */
export async function sendInOrder(
  channelUrl: string,
  { requestId }: UnsentMessage,
  send: () => Promise<void>,
): Promise<void> {
  store.set(sendingIdsAtom, (ids) => [...ids, requestId]);
  try {
    await inOrder(channelUrl, send);
    removeUnsent(channelUrl, [requestId]);
  } finally {
    store.set(sendingIdsAtom, (ids) => ids.filter((id) => id !== requestId));
  }
}

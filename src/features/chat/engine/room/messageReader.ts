import type { ChatMessage } from '../client/convertChatMessage';
import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';

/**
 * Reads a room's messages backwards. The place up to where they were read belongs to one channel
 * object, and the room's own is replaced whenever it is fetched anew; so the reader keeps the one it
 * began with.
 */
export function createMessageReader() {
  let channel: SendBirdChatChannel | undefined;

  const readPage = async (isMore: boolean): Promise<ChatMessage[]> =>
    ((await channel?.getMessageList({ isMore })) ?? []).reverse();

  return {
    /** Begins again at the newest message; pages are newest first. */
    readNewest(from: SendBirdChatChannel) {
      channel = from;
      return readPage(false);
    },
    readOlder: () => readPage(true),
    hasOlder: () => channel?.hasPreviousMessages ?? false,
  };
}

export type MessageReader = ReturnType<typeof createMessageReader>;

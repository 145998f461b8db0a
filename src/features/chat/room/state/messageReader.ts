import type { ChatChannel } from '../../service/ChatChannel';
import type { ChatMessage } from '../../service/chatMessage';

/**
 * Reads a room's messages backwards. The place up to where they were read belongs to one channel
 * object, and the room's own is replaced whenever it is fetched anew; so the reader keeps the one it
 * began with.
 */
export function createMessageReader() {
  let channel: ChatChannel | undefined;

  /** The service's own announcements are left out, and may fill whole pages: those are skipped. */
  const readPage = async (isMore: boolean): Promise<ChatMessage[]> => {
    if (!channel) return [];
    const page = await channel.getMessageList({ isMore });
    return page.length === 0 && channel.hasPreviousMessages ? readPage(true) : page.reverse();
  };

  return {
    /** Begins again at the newest message; pages are newest first. */
    readNewest(from: ChatChannel) {
      channel = from;
      return readPage(false);
    },
    readOlder: () => readPage(true),
    hasOlder: () => channel?.hasPreviousMessages ?? false,
  };
}

export type MessageReader = ReturnType<typeof createMessageReader>;

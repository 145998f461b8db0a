import { MissingChannelError } from '@/platform/chat-service/types';

import type { ChatChannel } from '../service/ChatChannel';
import type { ChatClient } from '../service/ChatClient';

/** The user may be out: neither the leaving nor the question after it has been answered. */
export class UnclearLeavingError extends Error {
  override name = 'UnclearLeavingError';
}

/** The chats that this window of the app has left, or is about to. */
const leftHere = new Set<string>();

/** The service reports the user's own leaving too, also one in another window or on another device. */
export const isLeftHere = (channelUrl: string) => leftHere.has(channelUrl);

/** Leaves a chat at the service. Where that seems to fail, the service is asked whether the user is out. */
export async function leaveChat(client: ChatClient, channel: ChatChannel): Promise<void> {
  leftHere.add(channel.url);
  try {
    await channel.leave();
  } catch (error) {
    try {
      await client.getChannel(channel.url);
    } catch (answer) {
      if (answer instanceof MissingChannelError) return;
      leftHere.delete(channel.url);
      throw new UnclearLeavingError('Nobody knows who is in the chat', { cause: error });
    }
    leftHere.delete(channel.url);
    throw error;
  }
}

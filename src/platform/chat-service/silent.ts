import type { ChatService } from './types';

const nothing = () => undefined;
const watchNothing = () => nothing;

/** Chat of a build without a chat service: it never connects, so nobody asks it for chats. */
export const silentChatService: ChatService = {
  connectionState: 'closed',
  connect: async () => undefined,
  reconnect: () => false,
  disconnect: async () => undefined,
  getChannel: async () => {
    throw new Error('This build has no chat service');
  },
  loadChannels: async () => ({ items: [] }),
  getTotalUnreadMessageCount: async () => 0,
  watchChannels: watchNothing,
  watchConnection: watchNothing,
  setForegroundState: nothing,
  setBackgroundState: nothing,
};

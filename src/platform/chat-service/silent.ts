import type { ChatService } from './types';

const nothing = () => undefined;
const isAbsent = async () => {
  throw new Error('This build has no chat service');
};

/** Chat of a build without a chat service: it never connects, so nobody asks it for chats. */
export const silentChatService: ChatService = {
  connectionState: 'closed',
  connect: async () => undefined,
  reconnect: () => false,
  disconnect: async () => undefined,
  getChannel: isAbsent,
  myChannels: () => ({ hasMore: false, next: async () => [] }),
  getTotalUnreadMessageCount: async () => 0,
  addChannelEvents: nothing,
  removeChannelEvents: nothing,
  removeAllChannelEvents: nothing,
  addConnectionEvents: nothing,
  removeConnectionEvents: nothing,
  removeAllConnectionEvents: nothing,
  setForegroundState: nothing,
  setBackgroundState: nothing,
  updateCurrentUserInfo: isAbsent,
};

/** The names under which the query cache holds chats. */
export const connectionQueryKeys = {
  getChannels: (userId = '') => ['getChannels', userId] as const,
  getConnection: (channelUrl: string) => ['getConnection', channelUrl] as const,
  getMessages: (channelUrl: string) => ['getMessages', channelUrl] as const,
  getChannel: (channelUrl: string) => ['getChannel', channelUrl] as const,
  getConnectionProfiles: () => ['getConnectionProfiles'] as const,
};

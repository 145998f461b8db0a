// One file to load late: what two such files share, the bundler would put into the first page.
export { default as SendbirdChat, ConnectionHandler, SendbirdChatOptions } from '@sendbird/chat';
export {
  GroupChannelHandler,
  GroupChannelListOrder,
  GroupChannelModule,
  PublicChannelFilter,
} from '@sendbird/chat/groupChannel';

/**
 * Connection, lists and messages, on which the chat screens build. The app's root imports from `global` and
 * `list` instead: all of this would weigh on the first page.
 */
export { ChatGlobalProvider } from './global/ChatGlobalProvider';
export { ChatClientType } from './global/ChatHomeContext';
export { useChatGlobalContext } from './global/useChatGlobalContext';
export { ChatList } from './list/ChatList';
export { useChatListContext } from './list/chatListContext';
export { ChatListProvider } from './list/ChatListProvider';
export type { ChatListItemSlots } from './list/ChatListItem';
export { useChatChannels } from './list/useChatChannels';
export { useChatProfiles } from './list/useChatProfiles';
export { useChatUnreadCount } from './list/useChatUnreadCount';
export { chatLabels } from './chatLabels';
export { useChatConnection } from './connection/useChatConnection';
export type { SendBirdChatChannel } from './client/SendBirdChatChannel';
export { ChatRoom } from './room/ChatRoom';
export type { InjectionContext } from './room/ChatRoom';
export { ChatRoomCover } from './room/ChatRoomCover';
export { ChatRoomNotice } from './room/ChatRoomNotice';
export { ChatRoomProvider } from './room/ChatRoomProvider';
export { ChatSendField } from './room/ChatSendField';
export { ChatStyleProvider, defaultChatStyle, useChatStyle } from './room/chatStyle';
export type { ChatStyleOverrides } from './room/chatStyle';
export { ConnectionUserType } from './room/connectionTypes';
export { formatDateWithKor, getAmpmDateString, timeAgo } from './room/dateTexts';
export type { ChatListMessage } from './room/listMessages';
export { parseChatListItemSlot } from './room/parseChatListItemSlot';
export {
  isUnreadCountLoadingAtom,
  lastUnreadCountUpdateAtom,
  unreadMessageCountAtom,
} from './room/unreadAtoms';
export { useChatChannelLeave } from './room/useChatChannelLeave';
export { useChatConnectionRetry } from './room/useChatConnectionRetry';
export { useChatRoom } from './room/useChatRoom';
export type { ChatRoomState } from './room/useChatRoom';
export { useChatRoomNoticeDismiss } from './room/useChatRoomNoticeDismiss';

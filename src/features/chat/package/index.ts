/** What the app's screens use of chat. The app's root takes its parts from `global` and `list`: this is too much for it. */
export { ChatGlobalProvider } from './global/ChatGlobalProvider';
export { ChatClientType } from './global/ChatHomeContext';
export { useChatGlobalContext } from './global/useChatGlobalContext';
export { useChatChannels } from './list/useChatChannels';
export { useChatProfiles } from './list/useChatProfiles';
export { useChatUnreadCount } from './list/useChatUnreadCount';
export { useChatConnection } from './connection/useChatConnection';

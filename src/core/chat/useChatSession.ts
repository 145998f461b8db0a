import { createContext, useContext } from 'react';

/** What the rest of the app asks of chat. The chat provider serves it; without one there is nothing to do. */
type ChatSession = {
  /** Chat connects as this user. */
  setChatUserId: (id: number | string) => void;
  /** Does nothing while chat isn't connected. */
  disconnectChat: () => Promise<void>;
  /** Has the unread messages counted anew, for when a chat has come that nobody has seen. */
  refreshUnreadCount: () => void;
};

export const ChatSessionContext = createContext<ChatSession>({
  setChatUserId: () => undefined,
  disconnectChat: async () => undefined,
  refreshUnreadCount: () => undefined,
});

export const useChatSession = () => useContext(ChatSessionContext);

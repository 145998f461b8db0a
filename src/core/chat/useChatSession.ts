import { createContext, useContext } from 'react';

/** What the session asks of chat. The chat provider serves it; without one there is nothing to do. */
type ChatSession = {
  /** Chat connects as this user. */
  setChatUserId: (id: number | string) => void;
  /** Does nothing while chat isn't connected. */
  disconnectChat: () => Promise<void>;
};

export const ChatSessionContext = createContext<ChatSession>({
  setChatUserId: () => undefined,
  disconnectChat: async () => undefined,
});

export const useChatSession = () => useContext(ChatSessionContext);

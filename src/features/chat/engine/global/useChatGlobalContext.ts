import { SendBirdChatClient } from '../client/SendBirdChatClient';
import { ChatConnection } from '../connection/ChatConnection';
import { useChatHome } from './ChatHomeContext';
import type { ChatClientPlace, ChatHome } from './ChatHomeContext';

type ChatGlobal = Omit<ChatHome, 'clientPlace'> & {
  chatClient: SendBirdChatClient;
  chatConnection: ChatConnection;
  /** The chat service's own total over all chats. */
  getUnreadMessageCount: () => Promise<number>;
};

const connectionAt = (place: ChatClientPlace) =>
  (place.connection ??= new ChatConnection(
    new SendBirdChatClient(place.applicationId, place.options),
  ));

export function useChatGlobalContext(): ChatGlobal {
  const { clientPlace, ...home } = useChatHome();
  const chatConnection = connectionAt(clientPlace);
  const chatClient = chatConnection.client;
  return {
    ...home,
    chatClient,
    chatConnection,
    getUnreadMessageCount: () => chatClient.getUnreadMessageCount(),
  };
}

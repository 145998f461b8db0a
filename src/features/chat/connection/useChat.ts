import { ChatClient } from '../service/ChatClient';
import { ChatConnection } from './ChatConnection';
import { useChatHome } from './chatHome';
import type { ChatClientPlace } from './chatHome';

const connectionAt = (place: ChatClientPlace) =>
  (place.connection ??= new ChatConnection(new ChatClient(place.applicationId, place.options)));

/** Who chats, and what they chat through. */
export function useChat() {
  const { userId, clientPlace } = useChatHome();
  const chatConnection = connectionAt(clientPlace);
  return { userId, chatConnection, chatClient: chatConnection.client };
}

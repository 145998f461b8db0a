import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { decideNotice, type NoticeDecision, type NoticeRules } from './decideNotice';
import { useChatRoom } from './useChatRoom';
import { useChatRoomMessageList } from './useChatRoomMessageList';

export function useChatRoomNotice({ rules }: { rules?: NoticeRules } = {}): NoticeDecision {
  const { userId } = useChatGlobalContext();
  const { messages } = useChatRoomMessageList();
  const { connection, isChatRoomOpenedByMe, isChatRoomDisconnected, isRefetchingConnection } =
    useChatRoom();
  return decideNotice(
    {
      connection,
      isChatRoomOpenedByMe,
      isChatRoomDisconnected,
      isRefetchingConnection,
      messages,
      userId,
    },
    rules,
  );
}

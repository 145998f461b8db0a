import { createContext, useContext } from 'react';

import type { ConnectionRecord } from '@/core/api/records/relation';
import { DevError } from '@/core/errors';

import type { ChatProfile } from '../../cache/useChatProfiles';
import type { ChatChannel } from '../../service/ChatChannel';
import type { ChatConnectionState } from '../../service/ChatClient';
import type { PartnerUser } from '../../service/getPartnerUser';
import type { MessageReader } from './messageReader';

export type ChatRoomState = {
  channelUrl: string;
  channel?: ChatChannel;
  /** Known from the channel on, before the profile has come. */
  partnerUser: PartnerUser;
  /** Keeps the last record when asking for it again fails. */
  connection?: ConnectionRecord;
  chatProfile?: ChatProfile;
  /** One of the two has left, or the server knows of no connection. */
  isDisconnected: boolean;
  isRefetchingConnection: boolean;
  isChatRoomLoading: boolean;
  isConnectionError: boolean;
  isNotFound: boolean;
  /** There is no such chat, or the user has left it. */
  isMissing: boolean;
  /** The chat service can't be reached. */
  isUnreachable: boolean;
  /** Tries again what has kept the room from opening. */
  retry: () => Promise<void>;
  chatConnectionState?: ChatConnectionState;
  /** Never fails: its outcome shows in this record. */
  refetchConnection: () => Promise<void>;
  /** The chat waits to be opened. */
  shouldShowCover: boolean;
};

type ChatRoomContextValue = ChatRoomState & { messageReader: MessageReader };

export const ChatRoomContext = createContext<ChatRoomContextValue | undefined>(undefined);

export function useChatRoom(): ChatRoomContextValue {
  const room = useContext(ChatRoomContext);
  if (!room) throw new DevError('useChatRoom must be used within a ChatRoomProvider');
  return room;
}

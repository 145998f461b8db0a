import { createContext, useContext } from 'react';

import type { ConnectionRecord } from '@/core/api/records/relation';
import { DevError } from '@/core/errors';

import type { ChatProfile } from '../../cache/useChatProfiles';
import type { ChatChannel, ChatPartner } from '../../service/ChatChannel';
import type { ChatConnectionState } from '../../service/ChatClient';

export type ChatRoomState = {
  /** Under another screen, such as another chat, nobody reads it. */
  isFocused: boolean;
  channelUrl: string;
  channel?: ChatChannel;
  /** Known from the channel on, before the profile has come. */
  partner: ChatPartner;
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
  /** The chat service can't be reached, and nothing of the chat is there. */
  isUnreachable: boolean;
  /** The chat service can't be reached, and is asked again by and by. */
  hasLostService: boolean;
  /** Tries again what has kept the room from opening. */
  retry: () => Promise<void>;
  chatConnectionState?: ChatConnectionState;
  /** Never fails: its outcome shows in this record. */
  refetchConnection: () => Promise<void>;
  /** The chat waits to be opened. */
  shouldShowCover: boolean;
};

export const ChatRoomContext = createContext<ChatRoomState | undefined>(undefined);

export function useChatRoom(): ChatRoomState {
  const room = useContext(ChatRoomContext);
  if (!room) throw new DevError('useChatRoom must be used within a ChatRoomProvider');
  return room;
}

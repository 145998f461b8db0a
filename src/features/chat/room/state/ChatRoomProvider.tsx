import type { ReactNode } from 'react';

import { useChannelListEvents } from '../../cache/useChannelListEvents';
import { useChatProfiles } from '../../cache/useChatProfiles';
import { useChat } from '../../connection/useChat';
import { useChatConnection } from '../../connection/useChatConnection';
import { useUnclearLeavings } from '../../leaving/useUnclearLeavings';
import { ChatRoomContext, type ChatRoomState } from './useChatRoom';
import { useChatRoomChannel } from './useChatRoomChannel';
import { useChatRoomConnection } from './useChatRoomConnection';

type ChatRoomProviderProps = {
  /** Chat stays connected while the room's screen has the focus. */
  isFocused: boolean;
  channelUrl: string;
  children: (room: ChatRoomState) => ReactNode;
};

/** Holds what one open chat room knows. */
export function ChatRoomProvider({ isFocused, channelUrl, children }: ChatRoomProviderProps) {
  const { userId } = useChat();
  const { chatConnectionState, connectChat, hasConnectFailed } = useChatConnection(isFocused);
  useChannelListEvents(isFocused);
  useUnclearLeavings(isFocused && chatConnectionState === 'connected');
  const { findProfileById } = useChatProfiles();
  const { channel, isMissing, ...channelQuery } = useChatRoomChannel({
    channelUrl,
    enabled: chatConnectionState === 'connected' && channelUrl !== '',
  });
  const { connection, error, isNotFound, isRefetching, refetchConnection } =
    useChatRoomConnection(channelUrl);
  const partner = channel?.partner ?? {};
  const chatProfile = findProfileById(String(partner.profileId));

  const memberCount = channel?.memberCount ?? 0;
  const isDisconnected = memberCount < 2 || isNotFound;
  const isConnectionKnown = connection !== undefined || error !== null;

  const room: ChatRoomState = {
    isFocused,
    channelUrl,
    channel,
    partner: { ...partner, nickname: chatProfile?.nickname ?? partner.nickname },
    connection,
    chatProfile,
    isDisconnected,
    isRefetchingConnection: isRefetching,
    isChatRoomLoading: !channel || !userId || !isConnectionKnown,
    isConnectionError: !connection && error !== null && !isNotFound,
    isNotFound,
    isMissing,
    isUnreachable: !channel && (hasConnectFailed || channelQuery.isLoadingError),
    hasLostService: hasConnectFailed,
    retry: async () => {
      await connectChat();
      if (channelQuery.isLoadingError) await channelQuery.refetch();
    },
    chatConnectionState,
    refetchConnection,
    shouldShowCover: connection?.state === 'connected' && memberCount > 1,
  };

  return <ChatRoomContext value={room}>{children(room)}</ChatRoomContext>;
}

import { useEffect, useSyncExternalStore } from 'react';

import { useChat } from './useChat';

/** Connects the chat while a screen that shows chats has the focus. */
export function useChatConnection(isFocused = false) {
  const { chatConnection, userId } = useChat();
  const { state, hasFailed } = useSyncExternalStore(
    chatConnection.subscribe,
    chatConnection.getStatus,
    chatConnection.getStatus,
  );

  useEffect(
    () => (isFocused ? chatConnection.hold(userId) : undefined),
    [chatConnection, isFocused, userId],
  );

  return {
    connectChat: () => chatConnection.connect(userId),
    /** Returns at once; does nothing while there is no connection. */
    disconnectChat: () => chatConnection.disconnect(),
    chatConnectionState: state,
    /** The service can't be reached, and is asked again by and by. */
    hasConnectFailed: hasFailed,
  };
}

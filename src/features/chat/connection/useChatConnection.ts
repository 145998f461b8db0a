import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { getAppState, watchAppState } from '@/platform/app-state';

import { useChannelListEvents } from '../cache/useChannelListEvents';
import { useChat } from './useChat';

const RECHECK_MS = 800;
/** Without a network at the start, the service doesn't try again by itself. */
const RETRY_MS = 5000;

let lastHandlerNumber = 0;
const drawHandlerKey = () => `connectionEventHandler_${(lastHandlerNumber += 1)}`;

/** Connects the chat while a screen that shows chats has the focus. */
export function useChatConnection(isFocused = false) {
  const { chatClient, chatConnection, userId } = useChat();
  const { attach, detach } = useChannelListEvents();
  const [handlerKey] = useState(drawHandlerKey);
  const [failureCount, setFailureCount] = useState(0);
  const chatConnectionState = useSyncExternalStore(
    chatConnection.subscribe,
    chatConnection.getState,
    chatConnection.getState,
  );

  const connectChat = () => chatConnection.connect(userId, () => attach(chatClient));

  /** For a screen that needs the chat. How it goes is told by the events. */
  const connectIfNeeded = useEffectEvent(() => {
    if (isFocused && userId) connectChat().catch(() => setFailureCount((count) => count + 1));
  });

  const enter = useEffectEvent(() => {
    chatConnection.enter();
    attach(chatClient);
  });

  useEffect(() => {
    chatClient.addConnectionEventHandler(handlerKey, {
      onConnected: () => enter(),
      onReconnectStarted: () => chatConnection.wait(),
      onReconnectSucceeded: () => enter(),
      onReconnectFailed: () => chatConnection.lose(),
      onDisconnected: () => {
        chatConnection.lose();
        detach(chatClient);
      },
    });
    return () => chatClient.removeConnectionEventHandler(handlerKey);
  }, [chatClient, chatConnection, handlerKey, userId, detach]);

  useEffect(() => {
    const come = () => {
      chatClient.setForegroundState();
      if (!chatConnection.isConnected) connectIfNeeded();
    };
    if (isFocused) chatConnection.addFocus();
    const unwatch = watchAppState((state) => {
      if (isFocused && state === 'active') come();
      else if (/inactive|background/.test(state)) chatClient.setBackgroundState();
    });
    if (getAppState() === 'active') come();
    else chatClient.setBackgroundState();
    // Not before: a service that comes back to the front is reconnecting, and no error.
    chatConnection.look();

    return () => {
      if (isFocused) chatConnection.removeFocus();
      unwatch();
      chatConnection.leaveForegroundSoon();
    };
  }, [chatClient, chatConnection, isFocused, userId]);

  useEffect(() => {
    if (!isFocused || !userId) return undefined;
    connectIfNeeded();
    const timer = setTimeout(() => {
      const isUp = chatConnection.isConnected && chatClient.connectionState === 'connected';
      if (isUp && chatClient.currentUserId === userId) chatClient.setForegroundState();
      else connectIfNeeded();
    }, RECHECK_MS);
    return () => clearTimeout(timer);
  }, [chatClient, chatConnection, isFocused, userId]);

  useEffect(() => {
    if (!isFocused || failureCount === 0) return undefined;
    const timer = setTimeout(() => {
      // An app that comes back connects anyway; connected while away, it would get no notifications.
      if (getAppState() === 'active') connectIfNeeded();
    }, RETRY_MS);
    return () => clearTimeout(timer);
  }, [isFocused, failureCount]);

  return {
    connectChat,
    /** Returns at once; does nothing while there is no connection. */
    disconnectChat: () => chatConnection.disconnect(),
    chatConnectionState,
    /** The service can't be reached, and is asked again by and by. */
    hasConnectFailed: failureCount > 0 && chatConnectionState === 'disconnected',
  };
}

import { useEffect, useEffectEvent, useState } from 'react';

import { getAppState, watchAppState } from '@/platform/app-state';

import type { ChatConnectionState } from '../client/SendBirdChatClient';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { useChatConnectionEventHandler } from '../list/useChatConnectionEventHandler';

/** From one chat screen to the next nobody has the focus for a moment. */
const GRACE_MS = 50;
const RECHECK_MS = 800;

let lastHandlerNumber = 0;
const drawHandlerKey = () => `connectionEventHandler_${(lastHandlerNumber += 1)}`;

/** Connects the chat while a screen that shows chats has the focus. */
export function useChatConnection(isFocused = false) {
  const { chatClient, chatConnection, userId } = useChatGlobalContext();
  const { attach, detach } = useChatConnectionEventHandler();
  const [handlerKey] = useState(drawHandlerKey);
  const [chatConnectionState, setChatConnectionState] = useState<ChatConnectionState>();

  const connectChat = () => chatConnection.connect(userId, () => attach(chatClient));

  const disconnectChat = () => {
    if (chatConnection.disconnect()) setChatConnectionState('disconnected');
  };

  /** For a screen that needs the chat. How it goes is told by the events. */
  const connectIfNeeded = useEffectEvent(() => {
    if (isFocused && userId) connectChat().catch(() => undefined);
  });

  const enter = useEffectEvent(() => {
    chatConnection.settle();
    setChatConnectionState('connected');
    attach(chatClient);
  });
  const lose = useEffectEvent(() => {
    chatConnection.lose();
    setChatConnectionState('disconnected');
  });

  useEffect(() => {
    chatClient.addConnectionEventHandler(handlerKey, {
      onConnected: () => enter(),
      onReconnectStarted: () => setChatConnectionState('connecting'),
      onReconnectSucceeded: () => enter(),
      onReconnectFailed: () => lose(),
      onDisconnected: () => {
        lose();
        detach(chatClient);
      },
    });
    return () => chatClient.removeConnectionEventHandler(handlerKey);
  }, [chatClient, handlerKey, userId, detach]);

  useEffect(() => {
    const come = () => {
      chatClient.setForegroundState();
      if (!chatConnection.isConnected) connectIfNeeded();
    };
    if (isFocused) chatConnection.focusCount += 1;
    const unwatch = watchAppState((state) => {
      if (isFocused && state === 'active') come();
      else if (/inactive|background/.test(state)) chatClient.setBackgroundState();
    });
    if (getAppState() === 'active') come();
    else chatClient.setBackgroundState();

    return () => {
      if (isFocused) chatConnection.focusCount -= 1;
      unwatch();
      setTimeout(() => {
        if (chatConnection.focusCount <= 0) chatClient.setBackgroundState();
      }, GRACE_MS);
    };
  }, [chatClient, chatConnection, isFocused, userId]);

  // After the step above: a service that has come back to the front is already reconnecting.
  const look = useEffectEvent(() => setChatConnectionState(chatClient.connectionState));
  useEffect(() => {
    look();
    if (!isFocused || !userId) return undefined;
    connectIfNeeded();
    const timer = setTimeout(() => {
      const isUp = chatConnection.isConnected && chatClient.connectionState === 'connected';
      if (isUp && chatClient.currentUserId === userId) chatClient.setForegroundState();
      else connectIfNeeded();
    }, RECHECK_MS);
    return () => clearTimeout(timer);
  }, [chatClient, chatConnection, isFocused, userId]);

  return { connectChat, disconnectChat, chatConnectionState };
}

import { useEffect, useEffectEvent, useState } from 'react';

import { useChat } from './useChat';

const handlerKey = 'manual_reconnect_event_handler';

type RetryOptions = { connectChat: () => Promise<void> };

/** Reconnects by hand, once the chat service has given up doing it by itself. */
export function useChatConnectionRetry({ connectChat }: RetryOptions) {
  const { chatClient } = useChat();
  const [isPending, setIsPending] = useState(false);

  const connect = async () => {
    setIsPending(true);
    // The list goes on showing that there is no connection.
    await connectChat().catch(() => undefined);
    setIsPending(false);
  };

  const connectAfterFailure = useEffectEvent(() => void connect());
  useEffect(() => {
    chatClient.addConnectionEventHandler(handlerKey, {
      onReconnectStarted: () => setIsPending(true),
      onReconnectSucceeded: () => setIsPending(false),
      onReconnectFailed: () => connectAfterFailure(),
    });
    return () => chatClient.removeConnectionEventHandler(handlerKey);
  }, [chatClient]);

  const retry = () => {
    if (!isPending && !chatClient.reconnect()) void connect();
  };

  return { retry, isPending };
}

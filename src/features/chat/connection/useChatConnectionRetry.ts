import { useEffect, useEffectEvent, useState } from 'react';

import { useChat } from './useChat';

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
  useEffect(
    () =>
      chatClient.watchConnection({
        onReconnectStarted: () => setIsPending(true),
        onReconnectSucceeded: () => setIsPending(false),
        onReconnectFailed: () => connectAfterFailure(),
      }),
    [chatClient],
  );

  const retry = () => {
    if (!isPending && !chatClient.reconnect()) void connect();
  };

  return { retry, isPending };
}

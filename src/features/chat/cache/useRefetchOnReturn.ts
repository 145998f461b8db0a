import { useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useChat } from '../connection/useChat';

type PagedQuery = {
  refetch: () => Promise<unknown>;
  fetchNextPage: (options: { cancelRefetch: boolean }) => Promise<unknown>;
};

/** Loads a paged list anew when the chat service is back: it doesn't tell what has happened meanwhile. */
export function useRefetchOnReturn(
  queryKey: QueryKey,
  query: PagedQuery,
  { enabled }: { enabled: boolean },
): void {
  const { chatClient } = useChat();
  const cache = useQueryClient();

  const refetch = useEffectEvent(async () => {
    if (!enabled) return;
    const state = cache.getQueryState(queryKey);
    const wasReadingOn = state?.fetchStatus !== 'idle' && Boolean(state?.fetchMeta?.fetchMore);
    await query.refetch();
    // That has ended the further page under way, which a list asks for only once.
    if (wasReadingOn) await query.fetchNextPage({ cancelRefetch: false });
  });
  useEffect(
    () =>
      chatClient.watchConnection({
        onConnected: () => void refetch(),
        onReconnectSucceeded: () => void refetch(),
      }),
    [chatClient],
  );
}

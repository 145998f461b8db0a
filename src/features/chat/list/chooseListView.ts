import type { ChatListState } from './chatListContext';

type Facts = Pick<
  ChatListState,
  'isLoadingError' | 'isConnected' | 'isConnectionError' | 'isLoading' | 'isInitialFetching'
>;

/** What the chat tab shows. Who has seen chats keeps seeing them while they are loaded anew. */
export function chooseListView(
  { isLoadingError, isConnected, isConnectionError, isLoading, isInitialFetching }: Facts,
  hasShownChats: boolean,
): 'skeleton' | 'failure' | 'chats' {
  if (!hasShownChats) {
    if (isLoadingError) return 'failure';
    if (!isConnected || isLoading || isInitialFetching) return 'skeleton';
  }
  return !isLoading && isConnectionError ? 'failure' : 'chats';
}

import { useEffect } from 'react';

import { userEvent } from '@/core/analytics';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { ChatListContainer } from './ChatListContainer';
import { ChatListProvider } from './ChatListProvider';

/** The user's chats; chat stays connected while they are in sight. */
export function ChatTabScreen() {
  const isFocused = useIsFocused();
  useEffect(() => userEvent.log('enter_connection_page', {}), []);
  return (
    <ChatListProvider isFocused={isFocused}>
      <ChatListContainer />
    </ChatListProvider>
  );
}

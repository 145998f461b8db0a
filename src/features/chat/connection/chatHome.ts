import { createContext, useContext } from 'react';

import type { ChatServiceOptions } from '@/platform/chat-service';

import type { ChatConnection } from './ChatConnection';

/**
 * The place of the one client. The first chat screen makes it, so that the app's first page does without
 * its code.
 */
export type ChatClientPlace = {
  readonly applicationId: string;
  readonly options: ChatServiceOptions;
  connection?: ChatConnection;
};

export type ChatHome = {
  /** The user as the chat service knows them; absent until the first one has signed in. */
  userId?: string;
  clientPlace: ChatClientPlace;
};

export const ChatHomeContext = createContext<ChatHome | undefined>(undefined);

export function useChatHome(): ChatHome {
  const home = useContext(ChatHomeContext);
  if (!home) throw new Error('useChatHome must be used within ChatProvider');
  return home;
}

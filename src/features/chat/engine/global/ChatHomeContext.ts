import { createContext, useContext } from 'react';

import type { ChatServiceOptions } from '@/platform/chat-service';

import type { ChatConnection } from '../connection/ChatConnection';
import type { ConnectionApis } from './connectionApis';

export const ChatClientType = { SENDBIRD: 'sendbird' } as const;

export type ChatClientConfig = {
  type: (typeof ChatClientType)[keyof typeof ChatClientType];
  /** The chat service's application; each market has its own. */
  apiKey: string;
  /** Address of a local server that chats in place of the service, for builds without an application. */
  localServiceUrl?: string;
};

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
  connectionApis: ConnectionApis;
  clientPlace: ChatClientPlace;
  /** The server's total over all chats; nothing when it can't tell. */
  getUnreadMessageCountTotalFromApi: (skipCache: boolean) => Promise<number | null>;
  setChatUserId: (id?: number | string) => void;
};

export const ChatHomeContext = createContext<ChatHome | undefined>(undefined);

export function useChatHome(): ChatHome {
  const home = useContext(ChatHomeContext);
  if (!home) throw new Error('useChatGlobal must be used within ChatGlobalProvider');
  return home;
}

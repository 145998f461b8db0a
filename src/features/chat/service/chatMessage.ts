import type { ServiceMessage } from '@/platform/chat-service/types';

import { isJsonString, isRecord } from './text';

export type ChatMessageType = 'connected' | 'open' | 'special' | 'disconnected' | 'body';
export type ChatMessageState = 'pending' | 'delivered' | 'failed' | 'none';

export type ChatMessage = {
  id: string;
  /** What this app has called it when it was sent. */
  requestId?: string;
  type: ChatMessageType;
  state: ChatMessageState;
  /** Chat user id; absent for what no user has written. */
  senderUserId?: string;
  content?: string;
  /** Milliseconds since the epoch. */
  createdAt: number;
  senderType: 'user' | 'admin';
};

/** How messages name their type; the app's server has used two spellings over time. */
const types: Record<string, ChatMessageType> = {
  Start: 'connected',
  connected: 'connected',
  Open: 'open',
  open: 'open',
  Special: 'special',
  special: 'special',
  disconnected: 'disconnected',
};

const typesWithoutContent: readonly ChatMessageType[] = ['connected', 'open'];

const states: Record<string, ChatMessageState> = {
  pending: 'pending',
  succeeded: 'delivered',
  canceled: 'failed',
  failed: 'failed',
};

const find = <Value>(table: Record<string, Value>, key: unknown): Value | undefined =>
  typeof key === 'string' && Object.hasOwn(table, key) ? table[key] : undefined;

function readText(text: string): Pick<ChatMessage, 'type' | 'content'> {
  if (!isJsonString(text)) return { type: 'body', content: text };
  const value: unknown = JSON.parse(text);
  if (value === null) return { type: 'body', content: '' };
  if (!isRecord(value)) return { type: 'body' };
  const type = find(types, value.type) ?? 'body';
  const hasContent = typeof value.body === 'string' && !typesWithoutContent.includes(type);
  return { type, ...(hasContent && { content: String(value.body) }) };
}

export function convertChatMessage(message: ServiceMessage): ChatMessage {
  const { messageId, createdAt, kind, text, sender, sendingStatus, requestId } = message;
  const facts = { id: String(messageId), createdAt };
  if (kind !== 'user') {
    return { ...facts, type: 'body', content: '', state: 'none', senderType: 'admin' };
  }
  return {
    ...facts,
    ...readText(text),
    state: find(states, sendingStatus) ?? 'none',
    senderUserId: sender?.userId,
    senderType: 'user',
    ...(requestId && { requestId }),
  };
}

/** The text under which a typed message travels. */
export const toMessageText = (body: string) => JSON.stringify({ body, type: 'Body' });

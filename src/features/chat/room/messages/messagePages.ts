import type { InfiniteData, QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import { changePages } from '../../cache/changePages';
import type { MessagePage } from '../../service/ChatChannel';
import type { ChatMessage } from '../../service/chatMessage';

/** A room's cached messages, newest first; the parameter of a page is what has loaded it. */
export type MessagePages = InfiniteData<MessagePage, MessagePage['loadOlder']>;

export const messagesKey = (channelUrl: string) => createQueryKey('ChatMessages', channelUrl);

/**
 * The service may confirm what the user has sent only after it has told of a later message. One that is
 * found again long after it was sent comes with the older page that it belongs to.
 */
export function withMessage(data: MessagePages, message: ChatMessage): MessagePages {
  const [first, ...others] = data.pages;
  if (!first || first.messages.some(({ id }) => id === message.id)) return data;
  const isLater = ({ createdAt }: ChatMessage) => createdAt > message.createdAt;
  const later = first.messages.filter(isLater);
  const earlier = first.messages.filter((other) => !isLater(other));
  if (later.length > 0 && earlier.length === 0 && first.loadOlder) return data;
  const messages = [...later, message, ...earlier];
  return { ...data, pages: [{ ...first, messages }, ...others] };
}

/** Puts what has been loaded anew before the messages that are there, if it follows on them. */
export function withNewest(data: MessagePages, { messages }: MessagePage): MessagePages {
  const known = new Set(data.pages[0]?.messages.map(({ id }) => id));
  const newCount = messages.findIndex(({ id }) => known.has(id));
  return messages.slice(0, Math.max(0, newCount)).reduceRight(withMessage, data);
}

/** Shows a message in its room, if that is open: one that has come, or that the service has taken. */
export const addMessage = (cache: QueryClient, channelUrl: string, message: ChatMessage) =>
  changePages<MessagePages>(cache, messagesKey(channelUrl), (data) => withMessage(data, message));

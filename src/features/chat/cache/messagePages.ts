import type { InfiniteData } from '@tanstack/react-query';

import type { MessagePage } from '../service/ChatChannel';
import type { ChatMessage } from '../service/chatMessage';

/** A room's cached messages; the parameter of a page is what has loaded it. */
export type MessagePages = InfiniteData<MessagePage, MessagePage['loadOlder']>;

/**
 * Puts a new message at the head of a room's cached pages, which hold the newest first. The service may
 * confirm what the user has sent only after it has told of a later message.
 */
export const addMessageToPages =
  (message: ChatMessage) =>
  (data: MessagePages | undefined): MessagePages | undefined => {
    const [first, ...others] = data?.pages ?? [];
    if (!data || !first || first.messages.some(({ id }) => id === message.id)) return data;
    const isLater = ({ createdAt }: ChatMessage) => createdAt > message.createdAt;
    const later = first.messages.filter(isLater);
    const earlier = first.messages.filter((other) => !isLater(other));
    const messages = [...later, message, ...earlier];
    return { ...data, pages: [{ ...first, messages }, ...others] };
  };

/** Puts what has been loaded anew before the messages that are there, if it follows on them. */
export const addNewestToPages =
  ({ messages }: MessagePage) =>
  (data: MessagePages | undefined): MessagePages | undefined => {
    const known = new Set(data?.pages[0]?.messages.map(({ id }) => id));
    const newCount = messages.findIndex(({ id }) => known.has(id));
    return messages
      .slice(0, Math.max(0, newCount))
      .reduceRight((pages, message) => addMessageToPages(message)(pages), data);
  };

import type { InfiniteData } from '@tanstack/react-query';

import type { ChatMessage } from '../client/convertChatMessage';

/** Puts a new message at the head of a room's cached pages, which hold the newest first. */
export const getAddMessageInfiniteQueryUpdater =
  (message: ChatMessage) =>
  <PageParam>(
    data: InfiniteData<ChatMessage[], PageParam> | undefined,
  ): InfiniteData<ChatMessage[], PageParam> | undefined => {
    const [first, ...others] = data?.pages ?? [];
    if (!data || !first || first.some(({ id }) => id === message.id)) return data;
    return { ...data, pages: [[message, ...first], ...others] };
  };

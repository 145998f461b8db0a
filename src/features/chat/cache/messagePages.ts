import type { InfiniteData } from '@tanstack/react-query';

import type { ChatMessage } from '../service/chatMessage';

/**
 * Puts a new message at the head of a room's cached pages, which hold the newest first. The service may
 * confirm what the user has sent only after it has told of a later message.
 */
export const addMessageToPages =
  (message: ChatMessage) =>
  <PageParam>(
    data: InfiniteData<ChatMessage[], PageParam> | undefined,
  ): InfiniteData<ChatMessage[], PageParam> | undefined => {
    const [first, ...others] = data?.pages ?? [];
    if (!data || !first || first.some(({ id }) => id === message.id)) return data;
    const isLater = ({ createdAt }: ChatMessage) => createdAt > message.createdAt;
    const later = first.filter(isLater);
    const earlier = first.filter((other) => !isLater(other));
    return { ...data, pages: [[...later, message, ...earlier], ...others] };
  };

import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import type { ChatMessage } from '../service/chatMessage';
import type { ChannelPages } from './channelPages';
import { addMessageToPages } from './messagePages';
import type { MessagePages } from './messagePages';

/**
 * A page that is on its way will be put to the pages as they were when it was asked for, and undo a change
 * made meanwhile: it is made again then.
 */
function changePages<Pages>(
  cache: QueryClient,
  queryKey: QueryKey,
  change: (pages: Pages | undefined) => Pages | undefined,
): void {
  cache.setQueryData<Pages>(queryKey, change);
  const loading = cache.getQueryCache().find({ queryKey })?.promise;
  const changeAgain = () => changePages(cache, queryKey, change);
  void loading?.then(changeAgain, changeAgain);
}

/** Changes the user's chat list, if it is there. */
export const changeChannels = (
  cache: QueryClient,
  userId: string | undefined,
  change: (pages: ChannelPages) => ChannelPages,
) =>
  changePages<ChannelPages>(
    cache,
    createQueryKey('ChatChannels', userId),
    (pages) => pages && change(pages),
  );

/** Shows a new message in its room. */
export const addMessage = (cache: QueryClient, channelUrl: string, message: ChatMessage) =>
  changePages<MessagePages>(
    cache,
    createQueryKey('ChatMessages', channelUrl),
    addMessageToPages(message),
  );

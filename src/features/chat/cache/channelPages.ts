import type { InfiniteData, QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import type { ChatChannel } from '../service/ChatChannel';
import type { ChannelPage } from '../service/ChatClient';
import { changePages } from './changePages';

/** The cached chat list; the parameter of a page is what has loaded it. */
export type ChannelPages = InfiniteData<ChannelPage, ChannelPage['loadNext']>;

type Channels = ChatChannel[];

/** Changes the user's chat list, if it is there. */
export const changeChannels = (
  cache: QueryClient,
  userId: string | undefined,
  change: (pages: ChannelPages) => ChannelPages,
) => changePages(cache, createQueryKey('ChatChannels', userId), change);

const mapPages = (data: ChannelPages, change: (channels: Channels) => Channels): ChannelPages => ({
  ...data,
  pages: data.pages.map((page) => ({ ...page, channels: change(page.channels) })),
});

const without = (url: string) => (channels: Channels) =>
  channels.filter((channel) => channel.url !== url);

export const removeChannel = (data: ChannelPages, url: string) => mapPages(data, without(url));

export const replaceChannel = (data: ChannelPages, changed: ChatChannel) =>
  mapPages(data, (channels) =>
    channels.map((channel) => (channel.url === changed.url ? changed : channel)),
  );

/** To the head of the whole list, which may not have held the channel yet. */
export function moveChannelToTop(data: ChannelPages, changed: ChatChannel): ChannelPages {
  const [first, ...others] = removeChannel(data, changed.url).pages;
  if (!first) return data;
  return { ...data, pages: [{ ...first, channels: [changed, ...first.channels] }, ...others] };
}

/** To the head of the page where the channel stands. */
export const moveChannelUp = (data: ChannelPages, changed: ChatChannel) =>
  mapPages(data, (channels) =>
    channels.some(({ url }) => url === changed.url)
      ? [changed, ...without(changed.url)(channels)]
      : channels,
  );

/** A channel that has moved up between two requests comes in both pages. */
export function listChannels(data: ChannelPages | undefined): Channels {
  const channels = new Map<string, ChatChannel>();
  for (const channel of data?.pages.flatMap((page) => page.channels) ?? []) {
    if (!channels.has(channel.url)) channels.set(channel.url, channel);
  }
  return [...channels.values()];
}

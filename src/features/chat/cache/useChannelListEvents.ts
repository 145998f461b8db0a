import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useChat } from '../connection/useChat';
import type { ChatChannel } from '../service/ChatChannel';
import {
  changeChannels,
  moveChannelToTop,
  moveChannelUp,
  removeChannel,
  replaceChannel,
} from './channelPages';
import type { ChannelPages } from './channelPages';
import { forgetMessage, noticeNewMessage } from './knownMessages';
import { useChatProfiles } from './useChatProfiles';
import { useChatUnreadCount } from './useChatUnreadCount';

/**
 * Keeps the cached chat list and the unread total as the chat service reports them. Of the chat screens only
 * that with the focus listens, so that each piece of news is taken in once.
 */
export function useChannelListEvents(isFocused: boolean): void {
  const cache = useQueryClient();
  const { chatClient, userId } = useChat();
  const { setUnreadCount, updateUnreadCount } = useChatUnreadCount();
  const { addPartners } = useChatProfiles();

  const patch = (change: (pages: ChannelPages) => ChannelPages) =>
    changeChannels(cache, userId, change);

  const recount = async () => {
    setUnreadCount(await chatClient.getUnreadMessageCount());
    await updateUnreadCount({ context: 'channelChanged', skipCache: true });
  };

  const takeChange = useEffectEvent((channel: ChatChannel) => {
    const change = noticeNewMessage(channel) ? moveChannelToTop : replaceChannel;
    patch((data) => change(data, channel));
    // A new friend comes this way.
    addPartners([channel]);
    // The next event or the tab bar's poll counts again.
    recount().catch(() => undefined);
  });

  const takeLeaving = useEffectEvent((channel: ChatChannel, leaverId: string) => {
    if (leaverId === userId) {
      forgetMessage(channel.url);
      patch((data) => removeChannel(data, channel.url));
      return;
    }
    const change = channel.unreadMessageCount > 0 ? moveChannelUp : replaceChannel;
    patch((data) => change(data, channel));
  });

  useEffect(() => {
    if (!isFocused) return undefined;
    return chatClient.watchChannels({
      onChannelChanged: (channel) => takeChange(channel),
      onUserLeft: (channel, leaverId) => takeLeaving(channel, leaverId),
    });
  }, [chatClient, isFocused]);
}

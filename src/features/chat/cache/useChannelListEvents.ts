import { useQueryClient } from '@tanstack/react-query';

import { useChatHome } from '../connection/chatHome';
import type { ChatClient } from '../service/ChatClient';
import { changeChannels } from './cachedPages';
import {
  CHANNEL_EVENT_HANDLER_KEY,
  detachChannelListEvents,
  forgetMessage,
  noticeNewMessage,
} from './channelListEvents';
import { moveChannelToTop, moveChannelUp, removeChannel, replaceChannel } from './channelPages';
import type { ChannelPages } from './channelPages';
import { useChatProfiles } from './useChatProfiles';
import { useChatUnreadCount } from './useChatUnreadCount';

/** Keeps the cached chat list and the unread total as the chat service reports them. */
export function useChannelListEvents() {
  const cache = useQueryClient();
  const { userId } = useChatHome();
  const { setUnreadCount, updateUnreadCount } = useChatUnreadCount();
  const { addPartners } = useChatProfiles();

  /** These events outlive the screen that has attached them: they use nothing that ends with it. */
  const attach = (client: ChatClient) => {
    const patch = (change: (pages: ChannelPages) => ChannelPages) =>
      changeChannels(cache, userId, change);

    const recount = async () => {
      setUnreadCount(await client.getUnreadMessageCount());
      await updateUnreadCount({ context: 'channelChanged', skipCache: true });
    };

    client.addChannelEventHandler(CHANNEL_EVENT_HANDLER_KEY, {
      onChannelChanged: (channel) => {
        const change = noticeNewMessage(channel) ? moveChannelToTop : replaceChannel;
        patch((data) => change(data, channel));
        // A new friend comes this way.
        addPartners([channel]);
        // The next event or the tab bar's poll counts again.
        recount().catch(() => undefined);
      },
      onUserLeft: (channel, user) => {
        if (user.id === userId) {
          forgetMessage(channel.url);
          patch((data) => removeChannel(data, channel.url));
          return;
        }
        const change = channel.unreadMessageCount > 0 ? moveChannelUp : replaceChannel;
        patch((data) => change(data, channel));
      },
    });
  };

  return { attach, detach: detachChannelListEvents };
}

import { useMutation, useQueryClient } from '@tanstack/react-query';

import { failureWords, getErrorType, useDataSource } from '@/core/api';
import { translate } from '@/core/i18n';

import { changeChannels, removeChannel } from '../cache/channelPages';
import { useChat } from '../connection/useChat';
import type { ChatChannel } from '../service/ChatChannel';
import { leaveChat } from './leaveChat';

type Leaving = {
  channel: ChatChannel;
  onSuccess?: (channel: ChatChannel) => void;
};

type LeaveFailure = { message?: string };

/** The server has ended the connection before: what is left to do is to leave the channel. */
const endedErrors = ['already_done_error', 'not_found_error'];

class NoPartnerError extends Error {
  constructor() {
    super('no_target_profile_id');
  }
}

/** Ends a chat, on the server first and then at the chat service. */
export function useChatChannelLeave({
  onError,
}: { onError?: (failure: LeaveFailure) => void } = {}) {
  const { chatClient, userId } = useChat();
  const { apiClient } = useDataSource();
  const cache = useQueryClient();

  const endConnection = async ({ channel }: Leaving) => {
    const targetProfileId = channel.partner.profileId;
    if (!targetProfileId) throw new NoPartnerError();
    // Who has been out of the chat before can't read it any more.
    await channel.markAsRead().catch(() => undefined);
    await apiClient.connection.deleteConnection(channel.url, { targetProfileId });
  };

  const leaveChannel = async ({ channel, onSuccess }: Leaving) => {
    await leaveChat(chatClient, channel);
    changeChannels(cache, userId, (pages) => removeChannel(pages, channel.url));
    onSuccess?.(channel);
  };

  const leaveMutation = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async (leaving: Leaving) => {
      try {
        await endConnection(leaving);
        await leaveChannel(leaving);
      } catch (error) {
        if (endedErrors.includes(getErrorType(error) ?? '')) return leaveChannel(leaving);
        const isPartnerUnknown = error instanceof NoPartnerError;
        onError?.({
          message: isPartnerUnknown
            ? translate('상대방 정보가 없습니다. 고객센터에 문의해주세요..t')
            : undefined,
        });
      }
    },
  });

  return { leaveMutation };
}

import { useMutation, useQueryClient } from '@tanstack/react-query';

import { getErrorType } from '@/core/api';
import { translate } from '@/core/i18n';

import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { changeChannels } from '../list/cachedPages';
import { removeChannel } from '../list/channelPages';

type Leaving = {
  channel: SendBirdChatChannel;
  reason?: string;
  onSuccess?: (channel: SendBirdChatChannel) => void;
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
  const { userId, connectionApis } = useChatGlobalContext();
  const cache = useQueryClient();

  const endConnection = async ({ channel, reason }: Leaving) => {
    const targetProfileId = Number(
      channel.partnerOriginalUser?.profileId ?? channel.partnerUser?.id,
    );
    if (!targetProfileId) throw new NoPartnerError();
    await channel.markAsRead();
    await connectionApis.deleteChannel({ chatServerUrl: channel.url, targetProfileId, reason });
  };

  const leaveChannel = async ({ channel, onSuccess }: Leaving) => {
    await channel.leave();
    changeChannels(cache, userId, (pages) => removeChannel(pages, channel.url));
    onSuccess?.(channel);
  };

  const leaveMutation = useMutation({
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

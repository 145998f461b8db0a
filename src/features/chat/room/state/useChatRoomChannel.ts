import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { createQueryKey, queryRetry } from '@/core/api';
import { MissingChannelError } from '@/platform/chat-service/types';

import { useChatProfiles } from '../../cache/useChatProfiles';
import { useChat } from '../../connection/useChat';
import { isLeftHere } from '../../leaving/leaveChat';

const RETRY_MS = 5000;

const isMissingError = (error: unknown) => error instanceof MissingChannelError;

type ChannelRequest = { channelUrl: string; enabled?: boolean };

export function useChatRoomChannel({ channelUrl, enabled = false }: ChannelRequest) {
  const { chatClient, userId } = useChat();
  const { addProfileIds } = useChatProfiles();

  const query = useQuery({
    queryKey: createQueryKey('ChatRoomChannel', channelUrl),
    queryFn: async () => {
      const fetched = await chatClient.getChannel(channelUrl);
      const { profileId } = fetched.partner;
      // The room shows without the profile; whoever needs it next asks again.
      if (profileId) addProfileIds([profileId]).catch(() => undefined);
      return fetched;
    },
    enabled,
    retry: (failures, error) => !isMissingError(error) && queryRetry(2)(failures, error),
    refetchInterval: ({ state }) =>
      state.status === 'error' && !isMissingError(state.error) ? RETRY_MS : false,
    gcTime: 0,
  });

  const { refetch } = query;
  useEffect(
    () =>
      chatClient.watchChannels({
        onUserLeft: ({ url }, leaverId) => {
          const isOwnLeaving = url === channelUrl && leaverId === userId;
          if (isOwnLeaving && !isLeftHere(url)) void refetch();
        },
      }),
    [chatClient, channelUrl, refetch, userId],
  );

  const channel = query.data;
  return {
    channel,
    isMissing: isMissingError(query.error),
    /** Also while it is tried again. */
    isLoadingError: !channel && query.errorUpdateCount > 0,
    refetch,
  };
}

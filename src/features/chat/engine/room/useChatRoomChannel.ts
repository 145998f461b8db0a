import { useQuery } from '@tanstack/react-query';

import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { useChatProfiles } from '../list/useChatProfiles';
import { getPartnerUser } from './getPartnerUser';

const RETRIES = 10;
const LONGEST_WAIT_MS = 10_000;

type ChannelRequest = { channelUrl: string; enabled?: boolean };

export function useChatRoomChannel({ channelUrl, enabled = false }: ChannelRequest) {
  const { chatClient } = useChatGlobalContext();
  const { addProfileIds } = useChatProfiles();

  const { data: channel } = useQuery({
    queryKey: ['chatRoom', channelUrl],
    queryFn: async () => {
      const fetched = await chatClient.getChannel(channelUrl);
      const { profileId } = getPartnerUser(fetched);
      // The room shows without the profile; whoever needs it next asks again.
      if (profileId) addProfileIds([profileId]).catch(() => undefined);
      return fetched;
    },
    enabled,
    retry: RETRIES,
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_WAIT_MS),
    gcTime: 0,
  });

  return { channel, partnerUser: getPartnerUser(channel) };
}

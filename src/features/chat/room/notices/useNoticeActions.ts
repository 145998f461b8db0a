import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useTagNotification } from '@/ui/overlays';

import { useLeaveChannelBottomSheet } from '../../leaving/useLeaveChannelBottomSheet';
import { useChatRoom } from '../state/useChatRoom';

/** The ways out of a chat; each does nothing while the room doesn't know yet what it leaves. */
export function useNoticeActions() {
  const { channel, connection } = useChatRoom();
  const { leaveChannel, leaveChannelAndGetReward } = useLeaveChannelBottomSheet();
  const { open } = useTagNotification();
  const leaveScreen = useLeaveScreen();

  const goBack = (message?: string) => () => {
    leaveScreen();
    if (message) open({ type: 'accent', message });
  };

  return {
    leave: (message?: string) => {
      if (channel) void leaveChannel({ channel, onSuccess: goBack(message) });
    },
    leaveAndGetReward: (message: string) => {
      if (!channel || !connection) return;
      void leaveChannelAndGetReward({
        channel,
        connectionId: connection.id,
        onSuccess: goBack(message),
      });
    },
  };
}

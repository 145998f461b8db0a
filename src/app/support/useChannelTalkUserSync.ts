import { useEffect, useEffectEvent } from 'react';

import { supportMessenger } from '@/platform/support-messenger';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';

/** Tells the support messenger who the user is when something other than the app has opened it. */
export function useChannelTalkUserSync(): void {
  const { isMessengerOpenedByUser, setIsMessengerOpenedByUser, syncUserData } =
    useChannelTalkChat();

  const handleShow = useEffectEvent(() => {
    if (isMessengerOpenedByUser) setIsMessengerOpenedByUser(false);
    else syncUserData();
  });

  useEffect(() => supportMessenger.onShow(() => handleShow()), []);
}

import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { CommunityActivityFriendList } from './friends/CommunityActivityFriendList';
import { CommunityActivityNotificationList } from './notifications/CommunityActivityNotificationList';

/** Each tab loads its lists when it is first opened, and keeps them. */
export function CommunityActivityNotificationTabScreen() {
  const wasOpened = useIsFocused({ once: true });
  return wasOpened && <CommunityActivityNotificationList />;
}

export function CommunityActivityFriendTabScreen() {
  const wasOpened = useIsFocused({ once: true });
  return wasOpened && <CommunityActivityFriendList />;
}

import { userEvent } from '@/core/analytics';
import { APP_SCHEME } from '@/core/config/appScheme';
import { safeRouter } from '@/core/navigation/safeRouter';

const isChatRoom = (path: string) => path.includes('chat-room');

export function logNotificationClick(type: string): void {
  if (type) userEvent.log('click_notification', { notification_name: type });
}

/**
 * Opens the screen that a push message names. `shownPath` is the screen on which the message arrived:
 * one chat room takes the place of another instead of piling up on it.
 */
export function openPushLink(link: string, shownPath = ''): void {
  const path = link.replace(APP_SCHEME, '/');
  if (isChatRoom(path) && isChatRoom(shownPath)) safeRouter.replace(path);
  else if (safeRouter.canDismiss()) safeRouter.dismissTo(path);
  else safeRouter.navigate(path);
}

import { userEvent } from '@/core/analytics';

export function logNotificationClick(type: string): void {
  if (type) userEvent.log('click_notification', { notification_name: type });
}

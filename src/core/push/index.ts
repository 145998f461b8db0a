export { firebaseMessaging } from './firebaseMessaging';
export { useClearAppIconBadge } from './useClearAppIconBadge';
export { useNotificationResponse } from './useNotificationResponse';
export { usePushNotification } from './usePushNotification';

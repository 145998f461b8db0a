import type { PermissionAnswer, Permissions } from './types';

const answers = {
  granted: 'granted',
  denied: 'denied',
  prompt: 'undetermined',
  default: 'undetermined',
} as const satisfies Record<PermissionState | NotificationPermission, PermissionAnswer>;

const hasNotifications = () => 'Notification' in globalThis;

async function checkLocation(): Promise<PermissionAnswer> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return answers[state];
}

/** Browsers ask only when a position is wanted; without one they may still have said yes. */
const askForLocation = () =>
  new Promise<PermissionAnswer>((resolve) => {
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(error.code === error.PERMISSION_DENIED ? 'denied' : 'granted'),
      { maximumAge: Infinity },
    );
  });

export const permissions: Permissions = {
  async check(permission) {
    if (permission !== 'notification') return checkLocation();
    return hasNotifications() ? answers[Notification.permission] : 'denied';
  },
  async request(permission) {
    if (permission !== 'notification') {
      const answer = await checkLocation();
      return answer === 'undetermined' ? askForLocation() : answer;
    }
    return hasNotifications() ? answers[await Notification.requestPermission()] : 'denied';
  },
};

export type { Permission, PermissionAnswer, Permissions } from './types';

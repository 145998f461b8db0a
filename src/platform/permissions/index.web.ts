import type { PermissionAnswer, Permissions } from './types';

const answers = {
  granted: 'granted',
  denied: 'denied',
  prompt: 'undetermined',
  default: 'undetermined',
} as const satisfies Record<PermissionState | NotificationPermission, PermissionAnswer>;

const hasNotifications = () => 'Notification' in globalThis;

const getLocationStatus = () => navigator.permissions.query({ name: 'geolocation' });

/** For browsers that don't tell of a changed permission. They count it from the user's yes. */
const POSITION_WAIT = 1000;

/** Browsers ask only when a position is wanted. The answer doesn't wait for it, as it may never come. */
const askForLocation = (status: PermissionStatus) =>
  new Promise<PermissionAnswer>((resolve) => {
    status.onchange = () => resolve(answers[status.state]);
    navigator.geolocation.getCurrentPosition(
      () => resolve('granted'),
      (error) => resolve(error.code === error.PERMISSION_DENIED ? 'denied' : 'granted'),
      { maximumAge: Infinity, timeout: POSITION_WAIT },
    );
  });

export const permissions: Permissions = {
  async check(permission) {
    if (permission !== 'notification') return answers[(await getLocationStatus()).state];
    return hasNotifications() ? answers[Notification.permission] : 'denied';
  },
  async request(permission) {
    if (permission !== 'notification') {
      const status = await getLocationStatus();
      return status.state === 'prompt' ? askForLocation(status) : answers[status.state];
    }
    return hasNotifications() ? answers[await Notification.requestPermission()] : 'denied';
  },
};

export type { Permission, PermissionAnswer, Permissions } from './types';

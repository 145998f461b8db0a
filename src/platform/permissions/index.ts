import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  requestPermissionsAsync,
  type NotificationPermissionsStatus,
} from 'expo-notifications';

import type { Permission, PermissionAnswer, Permissions } from './types';

/**
 * Android lets the user allow an approximate position alone and then calls location "granted". iOS
 * knows one permission, for the time in which the app is in use.
 */
function locationAnswer(permission: Permission, response: LocationPermissionResponse) {
  const isTooCoarse =
    permission === 'preciseLocation' &&
    response.android !== undefined &&
    response.android.accuracy !== 'fine';
  return response.granted && isTooCoarse ? 'denied' : response.status;
}

function notificationAnswer(response: NotificationPermissionsStatus): PermissionAnswer {
  const isQuiet = response.ios?.status === IosAuthorizationStatus.PROVISIONAL;
  return isQuiet ? 'limited' : response.status;
}

export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'notification') return notificationAnswer(await getPermissionsAsync());
    return locationAnswer(permission, await getForegroundPermissionsAsync());
  },
  async request(permission) {
    if (permission === 'notification') return notificationAnswer(await requestPermissionsAsync());
    return locationAnswer(permission, await requestForegroundPermissionsAsync());
  },
};

export type { Permission, PermissionAnswer, Permissions } from './types';

import {
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';

import type { Permission, Permissions } from './types';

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

export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'notification') return (await getPermissionsAsync()).status;
    return locationAnswer(permission, await getForegroundPermissionsAsync());
  },
  async request(permission) {
    if (permission === 'notification') return (await requestPermissionsAsync()).status;
    return locationAnswer(permission, await requestForegroundPermissionsAsync());
  },
};

export type { Permission, PermissionAnswer, Permissions } from './types';

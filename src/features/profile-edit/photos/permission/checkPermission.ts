import { runtimePermissions } from '@/platform/runtime-permissions';

import { AvailablePermission, getPermissionKey } from './getPermissionKey';

export type PermissionStatus = Awaited<ReturnType<typeof runtimePermissions.check>>;

const selectedPhotosKey = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED';

/** Android calls the photos refused when the user has allowed some of them. */
async function withSelectedPhotos(permission: string, status: PermissionStatus) {
  const isRefused = status === 'denied' || status === 'blocked';
  if (!isRefused || permission !== AvailablePermission.PHOTO) return status;
  const selected = await runtimePermissions.check(selectedPhotosKey);
  return selected === 'granted' ? 'limited' : status;
}

const askPlatform = (ask: 'check' | 'request') => async (permission: string) => {
  const key = getPermissionKey(permission);
  if (key === undefined) return 'unavailable';
  return withSelectedPhotos(permission, await runtimePermissions[ask](key));
};

export const checkPermission = askPlatform('check');
export const askForPermission = askPlatform('request');

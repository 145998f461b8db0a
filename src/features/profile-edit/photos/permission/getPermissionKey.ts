import { Platform } from 'react-native';

export const AvailablePermission = {
  LOCATION: 'location',
  CAMERA: 'camera',
  PHOTO: 'photo',
} as const;

export type AvailablePermission = (typeof AvailablePermission)[keyof typeof AvailablePermission];

/** Android 13 has a permission for photos alone. */
const getAndroidPhotoKey = (osVersion: string) =>
  Number.parseInt(osVersion, 10) < 13
    ? 'android.permission.READ_EXTERNAL_STORAGE'
    : 'android.permission.READ_MEDIA_IMAGES';

const iosKeys = {
  location: 'ios.permission.LOCATION_WHEN_IN_USE',
  camera: 'ios.permission.CAMERA',
  photo: 'ios.permission.PHOTO_LIBRARY',
};

/** Browsers go by these, too. */
const androidKeys = {
  location: 'android.permission.ACCESS_FINE_LOCATION',
  camera: 'android.permission.CAMERA',
  photo: getAndroidPhotoKey(Platform.OS === 'android' ? Platform.constants.Release : ''),
};

const keys: Record<string, string> = Platform.OS === 'ios' ? iosKeys : androidKeys;

/** The platform's own name of a permission. */
export const getPermissionKey = (permission: string): string | undefined =>
  Object.hasOwn(keys, permission) ? keys[permission] : undefined;

import { getAndroidPhotoKey } from './getPermissionKey';

test.each([
  ['8.1.0', 'READ_EXTERNAL_STORAGE'],
  ['12', 'READ_EXTERNAL_STORAGE'],
  ['13', 'READ_MEDIA_IMAGES'],
  ['14', 'READ_MEDIA_IMAGES'],
])('Android %s opens the photos by %s', (version, name) =>
  expect(getAndroidPhotoKey(version)).toBe(`android.permission.${name}`),
);

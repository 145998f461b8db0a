import type { PermissionStatus } from 'react-native-permissions';

import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions';
import { browserAccess } from '@/platform/photo-library/browserAccess';

import type { RuntimePermissions } from './types';

const statuses: Record<PermissionAnswer, PermissionStatus> = {
  granted: 'granted',
  denied: 'blocked',
  undetermined: 'denied',
};

const mediaKinds = [
  { names: /\.CAMERA$/, permission: 'camera', constraints: { video: true } },
  { names: /\.(RECORD_AUDIO|MICROPHONE)$/, permission: 'microphone', constraints: { audio: true } },
] as const;

const findMediaKind = (name: string) => mediaKinds.find(({ names }) => names.test(name));
const isLocation = (name: string) => /LOCATION/.test(name);
const isPhotos = (name: string) => /MEDIA_IMAGES|EXTERNAL_STORAGE|PHOTO_LIBRARY$/.test(name);

/** The user can be asked again, so a refusal is never final. */
const photoStatus = (isGranted: boolean): PermissionStatus => (isGranted ? 'granted' : 'denied');

async function checkMedia(name: PermissionName): Promise<PermissionStatus> {
  const { state } = await navigator.permissions.query({ name });
  return statuses[state === 'prompt' ? 'undetermined' : state];
}

async function check(name: string): Promise<PermissionStatus> {
  if (isLocation(name)) return statuses[await permissions.check('preciseLocation')];
  if (isPhotos(name)) return photoStatus(await browserAccess.isGranted());
  const media = findMediaKind(name);
  return media ? checkMedia(media.permission) : 'unavailable';
}

async function request(name: string): Promise<PermissionStatus> {
  if (isLocation(name)) return statuses[await permissions.request('preciseLocation')];
  if (isPhotos(name)) return photoStatus(await browserAccess.request());
  const media = findMediaKind(name);
  if (!media) return 'unavailable';
  try {
    const stream = await navigator.mediaDevices.getUserMedia(media.constraints);
    stream.getTracks().forEach((track) => track.stop());
  } catch {
    // Refused, or no such device: the browser's present answer tells.
  }
  return checkMedia(media.permission);
}

/** One after the other: browsers show one question at a time. */
async function collect(names: string[], ask: (name: string) => Promise<PermissionStatus>) {
  const answers: Record<string, PermissionStatus> = {};
  for (const name of names) answers[name] = await ask(name);
  return answers;
}

const notSupported = () => Promise.reject(new Error('Browsers know no location accuracy'));

export const runtimePermissions: RuntimePermissions = {
  check,
  request,
  checkMultiple: (names) => collect(names, check),
  requestMultiple: (names) => collect(names, request),
  checkNotifications: async () => ({
    status: statuses[await permissions.check('notification')],
    settings: {},
  }),
  requestNotifications: async () => ({
    status: statuses[await permissions.request('notification')],
    settings: {},
  }),
  checkLocationAccuracy: notSupported,
  requestLocationAccuracy: notSupported,
};
